/** A browser's account bridge draws its login page itself. */
export function AccountPage() {
  return null;
}
