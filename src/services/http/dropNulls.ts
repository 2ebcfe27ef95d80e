import axios, { type AxiosResponseTransformer } from 'axios';

interface Options {
  /** For lists in which the place of an entry counts. */
  keepsEntries?: boolean;
}

/** Editors write it where a link is still open. */
export const PLACEHOLDER_LINK = 'https://TBD';

const isThere = (part: unknown): boolean => part !== null && part !== PLACEHOLDER_LINK;

/**
 * The value without its null fields and null entries. Services and editors write null for whatever they don't have: to the
 * app it is simply missing, so one default covers both. The same goes for a link that is still open.
 */
export function dropNulls(value: unknown, options: Options = {}): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) {
    const entries: unknown[] = options.keepsEntries ? value : value.filter(isThere);
    return entries.map((entry) => dropNulls(entry, options));
  }
  const fields = Object.entries(value).filter(([, part]) => isThere(part));
  return Object.fromEntries(fields.map(([name, part]) => [name, dropNulls(part, options)]));
}

/** The HTTP client's own reading of a body, then ours. */
export const readBody = (options?: Options): AxiosResponseTransformer[] => [
  ...[axios.defaults.transformResponse ?? []].flat(),
  (body: unknown) => dropNulls(body, options),
];
