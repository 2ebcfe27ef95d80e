import { appStorage } from '@/store/appStorage';

/** Marketing parameters that others may have left in the key-value store, under one of these names. */
const entryKeys = {
  cid: ['CID', 'cid'],
  icid: ['ICID', 'icid'],
  iataCode: ['IATA', 'iata', 'iataCode', 'IATACode'],
} as const;

export type StoredTrackingParams = Partial<Record<keyof typeof entryKeys, string>>;

/** The trimmed text; nothing for what is blank or no text. */
export const normalize = (value: unknown): string | undefined =>
  (typeof value === 'string' && value.trim()) || undefined;

const readFirst = (keys: readonly string[]): string | undefined =>
  keys.map((key) => normalize(appStorage.getString(key))).find(Boolean);

export const getTrackingParamsFromStorage = (): StoredTrackingParams => ({
  cid: readFirst(entryKeys.cid),
  icid: readFirst(entryKeys.icid),
  iataCode: readFirst(entryKeys.iataCode),
});
