export function ShieldTimeline() {
  return null;
}
