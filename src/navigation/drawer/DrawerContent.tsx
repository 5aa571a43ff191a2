export function DrawerContent() {
  return null;
}
