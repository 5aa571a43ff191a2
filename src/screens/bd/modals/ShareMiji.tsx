export function ShareMiji() {
  return null;
}
