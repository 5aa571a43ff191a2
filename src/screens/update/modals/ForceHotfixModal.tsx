export function ForceHotfixModal() {
  return null;
}
