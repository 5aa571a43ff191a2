export function ChangeAccount() {
  return null;
}
