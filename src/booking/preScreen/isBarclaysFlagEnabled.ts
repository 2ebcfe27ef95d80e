import { getIn, isRecord } from '@/content/records';

const readFlag = (value: unknown): boolean | undefined => {
  if (typeof value === 'boolean') return value;
  const text = typeof value === 'string' ? value.trim().toLowerCase() : '';
  return text === 'true' || text === 'false' ? text === 'true' : undefined;
};

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** Editors write the flag in many ways: bare, within a record, or either of them as text. Only a clear no counts as one. */
export function isBarclaysFlagEnabled(value: unknown): boolean {
  const flag = readFlag(value);
  if (flag !== undefined) return flag;
  if (typeof value === 'string') return isBarclaysFlagEnabled(parse(value));
  return !isRecord(value) || (readFlag(getIn(value, 'showBarclays')) ?? true);
}
