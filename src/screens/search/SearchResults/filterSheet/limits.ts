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

/** Digits and one point. */
export function cleanEntry(text: string): string {
  const entry = text.replace(/[^0-9.]/g, '');
  const lastPoint = entry.lastIndexOf('.');
  return entry.indexOf('.') === lastPoint ? entry : entry.slice(0, lastPoint) + entry.slice(lastPoint + 1);
}

export const readEntry = (entry: string): number => Number.parseFloat(entry) || 0;
