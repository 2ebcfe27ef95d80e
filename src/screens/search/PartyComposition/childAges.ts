/*
 * Turns a child's age into text and lists the choices 0 to 17, where 0 reads "< 1".
 */
import type { ChildAge } from '@/store/types/search';

const MAX_CHILD_AGE = 17;

export function getChildAgeValueText(age: ChildAge): string {
  if (age === null) return '';
  return age === 0 ? '< 1' : String(age);
}

export const childAgeItems = Array.from({ length: MAX_CHILD_AGE + 1 }, (_, age) => ({
  label: getChildAgeValueText(age),
  value: age,
}));
