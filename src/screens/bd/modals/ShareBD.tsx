export function ShareBD() {
  return null;
}
