/** Services write many numbers as texts. Nothing for what is no number; an empty text is 0. */
export function readNumber(value: unknown): number | undefined {
  if (typeof value !== 'number' && typeof value !== 'string' && value !== null) return undefined;
  const number = Number(value);
  return Number.isFinite(number) ? number : undefined;
}
