export function UnbindAvatarModal() {
  return null;
}
