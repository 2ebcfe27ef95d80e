import axios, { type AxiosResponseTransformer } from 'axios';

interface Options {
  /** For lists in which the place of an entry counts. */
  keepsEntries?: boolean;
}

/**
 * The value without its null fields and null entries. Services and editors write null for whatever they don't have: to the
 * app it is simply missing, so one default covers both.
 */
export function dropNulls(value: unknown, options: Options = {}): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) {
    const entries: unknown[] = options.keepsEntries ? value : value.filter((entry) => entry !== null);
    return entries.map((entry) => dropNulls(entry, options));
  }
  const fields = Object.entries(value).filter(([, part]) => part !== null);
  return Object.fromEntries(fields.map(([name, part]) => [name, dropNulls(part, options)]));
}

/** The HTTP client's own reading of a body, then ours. */
export const readBody = (options?: Options): AxiosResponseTransformer[] => [
  ...[axios.defaults.transformResponse ?? []].flat(),
  (body: unknown) => dropNulls(body, options),
];
