export function RepostNews() {
  return null;
}
