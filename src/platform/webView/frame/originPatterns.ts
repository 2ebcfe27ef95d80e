/** Whether an address begins as one of the patterns says, where "*" stands for anything. */
export const matchesOrigin = (patterns: string[], address: string): boolean => {
  const origin = /^[a-z][a-z0-9+\-.]+:(?:\/\/)?[^/]*/i.exec(address)?.[0] ?? '';
  return ['about:blank', ...patterns].some((pattern) => {
    const pieces = pattern.split('*').map((piece) => piece.replaceAll(/[.+?^${}()|[\]\\]/g, String.raw`\$&`));
    return new RegExp(`^${pieces.join('.*')}`).test(origin);
  });
};
