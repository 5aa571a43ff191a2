function partsOf(version: string): number[] {
  const parts = version.split('.').map((part) => parseInt(part, 10));
  if (parts.some(Number.isNaN)) throw new Error('Invalid version number');
  return parts;
}

/** 1 when the first dotted version is newer, -1 when the second is, 0 when they are equal. */
export function compareVersions(first: string, second: string): -1 | 0 | 1 {
  const [a, b] = [partsOf(first), partsOf(second)];
  for (let place = 0; place < Math.max(a.length, b.length); place++) {
    const difference = (a[place] ?? 0) - (b[place] ?? 0);
    if (difference) return difference > 0 ? 1 : -1;
  }
  return 0;
}
