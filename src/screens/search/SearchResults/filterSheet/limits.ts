import { toLatinDigits } from '@/components/forms/toLatinDigits';

/** From where to where the guest may choose, and what is chosen. */
export interface Limits {
  lowest: number;
  highest: number;
  min: number;
  max: number;
}

export const isRange = ({ lowest, highest }: Limits): boolean => lowest < highest;

/** A typed amount, kept inside the limits and apart from the other end. */
export const limitMin = (value: number, { lowest, max }: Limits): number => Math.max(lowest, Math.min(value, max - 1));
export const limitMax = (value: number, { highest, min }: Limits): number =>
  Math.min(highest, Math.max(value, min + 1));

/** Digits, and the points and commas between them. Arabic has a comma of its own before the cents. */
export const cleanEntry = (text: string): string =>
  toLatinDigits(text)
    .replace('\u066B', ',')
    .replace(/[^0-9.,]/g, '');

/** Before the last one or two digits a point or a comma begins the cents, whatever the language; any other groups. */
export function readEntry(entry: string): number {
  const [, whole = '', cents = ''] = /^(.*?)(?:[.,](\d{1,2}))?$/.exec(entry) ?? [];
  return Number(`${whole.replace(/[.,]/g, '')}.${cents}`) || 0;
}
