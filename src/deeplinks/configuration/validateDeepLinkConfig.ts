/*
 * Checks an unknown value against the form of `DeepLinkConfig` and puts each problem into words.
 * The rules for entries are data: one table says both which lists must be there and what their
 * entries need. The frame is checked before the entries, since the second step relies on the lists
 * being arrays.
 */
import { getIn, isRecord } from '@/content/records';

/**
 * Blank text counts as empty, so `' '` fails.
 */
const isFilled = (value: unknown) => typeof value === 'string' && value.trim() !== '';

/**
 * `problem` is worded to follow the entry's place, as in `urlMappings[1]: missing or empty "to"`.
 */
type Check = readonly [field: string, isValid: (value: unknown) => boolean, problem: string];

const filled = (field: string): Check => [field, isFilled, `missing or empty "${field}"`];

/**
 * The comparison is strict: the number 302 doesn't match `'302'`, nor `Host` the allowed `host`.
 */
const oneOf = (field: string, allowed: readonly unknown[], names: string): Check => [
  field,
  (value) => allowed.includes(value),
  `"${field}" must be ${names}`,
];

const rename = [filled('from'), filled('to')];

/** What each entry of a list must have. */
const lists: Readonly<Record<string, readonly Check[]>> = {
  preprocessUrls: [filled('pattern'), oneOf('type', ['301', '302'], '"301" or "302"')],
  urlMappings: rename,
  parameterMappings: rename,
  deeplinkWhiteList: [
    filled('pattern'),
    oneOf('viewIn', ['webview', 'external'], '"webview" or "external"'),
    oneOf('match', ['host', 'path', 'full'], '"host", "path", or "full"'),
  ],
  screenMappings: [filled('pattern'), filled('screen')],
};

function findTopLevelErrors(config: unknown): string[] {
  const [ttl, domains] = [getIn(config, 'cacheTtlSeconds'), getIn(config, 'internalDomains')];
  return [
    ...(isFilled(getIn(config, 'version')) ? [] : ['Missing or empty "version" field']),
    ...(typeof ttl === 'number' && ttl > 0 ? [] : ['"cacheTtlSeconds" must be a positive number']),
    ...(Array.isArray(domains) && domains.length > 0 ? [] : ['"internalDomains" must be a non-empty array']),
    ...Object.keys(lists)
      .filter((name) => !Array.isArray(getIn(config, name)))
      .map((name) => `"${name}" must be an array`),
  ];
}

/**
 * Call it only when `findTopLevelErrors` has found nothing: the cast assumes arrays, and a missing
 * list would throw at `flatMap`. One entry can give several errors, one for each check it fails,
 * and places count from 0.
 */
const findEntryErrors = (config: unknown): string[] =>
  Object.entries(lists).flatMap(([name, checks]) =>
    (getIn(config, name) as unknown[]).flatMap((entry, index) =>
      checks
        .filter(([field, isValid]) => !isValid(getIn(entry, field)))
        .map(([, , problem]) => `${name}[${index}]: ${problem}`),
    ),
  );

export interface Validation {
  valid: boolean;
  errors: string[];
}

/** Says everything that is wrong with a configuration; with its entries only once the frame around them is right. */
export function validateDeepLinkConfig(config: unknown): Validation {
  if (!isRecord(config)) return { valid: false, errors: ['Config is null, undefined, or not an object'] };
  const topLevelErrors = findTopLevelErrors(config);
  const errors = topLevelErrors.length > 0 ? topLevelErrors : findEntryErrors(config);
  return { valid: errors.length === 0, errors };
}
