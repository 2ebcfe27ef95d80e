/** A text with its German translation. `{}` stands for anything, which keeps its place. */
export type Words = readonly [english: string, german: string];

export function fillText(text: string, ...values: readonly (string | number)[]): string {
  const rest = [...values];
  return text.replace(/\{\}/g, () => String(rest.shift() ?? ''));
}

/** The English text: answers are translated as a whole, on their way out. */
export const fill = ([english]: Words, ...values: readonly (string | number)[]): string => fillText(english, ...values);
