import { useState } from 'react';

/** A choice in the filter sheet changes only the pending value; the results follow the applied one. */
export interface FilterValue<T> {
  applied: T;
  pending: T;
  setPending: (value: T) => void;
  apply: () => void;
  /** Sets both back, at once. */
  clear: () => void;
}

export function useFilterValue<T>(cleared: T, initial = cleared): FilterValue<T> {
  const [applied, setApplied] = useState(initial);
  const [pending, setPending] = useState(initial);
  return {
    applied,
    pending,
    setPending,
    apply: () => setApplied(pending),
    clear: () => {
      setApplied(cleared);
      setPending(cleared);
    },
  };
}
