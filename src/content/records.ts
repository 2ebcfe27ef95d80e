/** What we read from outside may have any shape: these take the expected parts and nothing else. */
export type UnknownRecord = Readonly<Record<string, unknown>>;

export const isRecord = (value: unknown): value is UnknownRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Walks down the members, as far as there are any. An element of a list goes by its place: "0". */
export const getIn = (value: unknown, ...path: readonly string[]): unknown =>
  path.reduce<unknown>(
    (current, name) =>
      typeof current === 'object' && current !== null && Object.hasOwn(current, name)
        ? (current as UnknownRecord)[name]
        : undefined,
    value,
  );

export const asText = (value: unknown): string | undefined => (typeof value === 'string' ? value : undefined);

/** For ids and other digits, which some services write as numbers. */
export const writeId = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

export const asFilledText = (value: unknown): string | undefined => asText(value) || undefined;

export const asStringArray = (value: unknown): string[] =>
  Array.isArray(value) ? value.filter((element) => typeof element === 'string') : [];

/** The records of a list. The type is a promise of the content platform: its fields are not checked. */
export const asRecords = <T extends object>(value: unknown): T[] =>
  (Array.isArray(value) ? value.filter(isRecord) : []) as T[];
