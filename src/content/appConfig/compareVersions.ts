const readParts = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10));

/**
 * Below 0 when the first version is older, above 0 when it is newer. A part that is no number ends the comparison with
 * "not a number", which is neither.
 */
export function compareVersions(first: string, second: string): number {
  const [a, b] = [readParts(first), readParts(second)];
  for (let index = 0; index < Math.max(a.length, b.length); index += 1) {
    const difference = (a[index] ?? 0) - (b[index] ?? 0);
    if (difference !== 0) return difference;
  }
  return 0;
}
