/*
 * Holds which child's age is being picked, null while none is, and the age on the wheel. Opening
 * sets both, confirming reports them and closes, and closing alone reports nothing.
 */
import { useState } from 'react';

import type { ChildAge } from '@/store/types/search';

/** The age on the wheel is only taken over with Done. */
export function useAgePicker(ages: readonly ChildAge[], onConfirm: (index: number, age: number) => void) {
  const [activeChildIndex, setActiveChildIndex] = useState<number | null>(null);
  const [tempSelectedAge, setTempSelectedAge] = useState(0);
  const closeAgePicker = () => setActiveChildIndex(null);
  return {
    activeChildIndex,
    tempSelectedAge,
    setTempSelectedAge,
    openAgePicker: (index: number) => {
      // A child without an age starts at 0, so Done without turning the wheel confirms 0.
      setTempSelectedAge(ages[index] ?? 0);
      setActiveChildIndex(index);
    },
    closeAgePicker,
    confirmAgeSelection: () => {
      if (activeChildIndex !== null) onConfirm(activeChildIndex, tempSelectedAge);
      closeAgePicker();
    },
  };
}
