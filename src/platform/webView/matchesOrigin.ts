import { getSafeOrigins } from './safeAddresses';

/** Whether an address begins as one of the patterns says, where "*" stands for anything, and alone for every safe origin. */
export const matchesOrigin = (patterns: string[], address: string): boolean => {
  const origin = /^[a-z][a-z0-9+\-.]+:(?:\/\/)?[^/]*/i.exec(address)?.[0] ?? '';
  const origins = patterns.flatMap((pattern) => (pattern === '*' ? getSafeOrigins() : pattern));
  return ['about:blank', ...origins].some((pattern) => {
    const pieces = pattern.split('*').map((piece) => piece.replaceAll(/[.+?^${}()|[\]\\]/g, String.raw`\$&`));
    return new RegExp(`^${pieces.join('.*')}`).test(origin);
  });
};
