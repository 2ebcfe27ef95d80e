let latest = 0;

/** Numbers the links. Tells whether one is still the latest: after each wait only that one goes on. */
export function beginLink(): () => boolean {
  latest += 1;
  const number = latest;
  return () => number === latest;
}
