import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';

/** Lists are the same in any order. */
const isSameValue = (one: unknown, other: unknown): boolean =>
  Array.isArray(one) && Array.isArray(other)
    ? one.length === other.length && one.every((value) => other.includes(value))
    : one === other;

const findChanges = <Choices extends object>(choices: Choices, before: Choices): Partial<Choices> =>
  Object.fromEntries(
    Object.entries(choices).filter(([name, value]) => !isSameValue(value, before[name as keyof Choices])),
  ) as Partial<Choices>;

const isSame = <Choices extends object>(one: Choices, other: Choices): boolean =>
  Object.keys(findChanges(one, other)).length === 0;

/**
 * What a member chooses in a sheet, beginning with what is saved. Choices that were left are still there when the sheet
 * opens again, unless others have been saved since.
 */
export function useSheetChoices<Choices extends object>(saved: Choices) {
  const sheetRef = useRef<BottomSheetModal>(null);
  const [{ before, choices }, setEdited] = useState({ before: saved, choices: saved });
  return {
    sheetRef,
    choices,
    /** What the member has touched. */
    changes: findChanges(choices, before),
    hasChanges: !isSame(choices, before) && !isSame(choices, saved),
    choose: (chosen: Partial<Choices>) =>
      setEdited((edited) => ({ ...edited, choices: { ...edited.choices, ...chosen } })),
    edit: () => {
      if (!isSame(saved, before)) setEdited({ before: saved, choices: saved });
      sheetRef.current?.present();
    },
  };
}

/** What the sheet itself needs of them. */
export type SheetChoices<Choices extends object> = Omit<ReturnType<typeof useSheetChoices<Choices>>, 'edit'> & {
  onApply: () => Promise<void>;
};
