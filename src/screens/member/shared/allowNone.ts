import type { DropdownOption } from '@/components/forms/dropdown/types';

/** A touch on a list may choose. With an empty entry a member can take back what isn't `stored` yet. */
export const allowNone = (options: readonly DropdownOption[], stored?: string): readonly DropdownOption[] =>
  stored ? options : [{ label: '', value: '' }, ...options];
