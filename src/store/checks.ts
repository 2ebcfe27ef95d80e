import { isRecord } from '@/content/records';

/** Tells whether a value that was read from storage is what the app once wrote there. */
export type Check = (value: unknown) => boolean;

export const isText: Check = (value) => typeof value === 'string';
export const isFilledText: Check = (value) => typeof value === 'string' && value.trim() !== '';
export const isNumber: Check = (value) => typeof value === 'number';
export const isFlag: Check = (value) => typeof value === 'boolean';

export const isNullOr =
  (check: Check): Check =>
  (value) =>
    value === null || check(value);

export const isListOf =
  (check: Check): Check =>
  (value) =>
    Array.isArray(value) && value.every(check);

export const isMapOf =
  (check: Check): Check =>
  (value) =>
    isRecord(value) && Object.values(value).every(check);

export const hasFields =
  (fields: Readonly<Record<string, Check>>): Check =>
  (value) =>
    isRecord(value) && Object.entries(fields).every(([field, check]) => check(value[field]));

/** Has all fields of the model, each of the same kind. Lists may hold anything. */
export function isLike(model: unknown): Check {
  if (Array.isArray(model)) return Array.isArray;
  if (!isRecord(model)) return (value) => typeof value === typeof model;
  return hasFields(Object.fromEntries(Object.entries(model).map(([field, value]) => [field, isLike(value)])));
}
