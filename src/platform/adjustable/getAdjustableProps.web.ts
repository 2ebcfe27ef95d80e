import type { KeyboardEvent } from 'react';

import type { GetAdjustableProps } from './types';

/** A slider, to a browser: the arrow keys move it, Enter presses it. */
export const getAdjustableProps: GetAdjustableProps = ({
  label,
  value,
  count,
  minimum = 1,
  valueText,
  onIncrement,
  onDecrement,
  onActivate,
}) => {
  const keys: Record<string, (() => void) | undefined> = {
    ArrowRight: onIncrement,
    ArrowUp: onIncrement,
    ArrowLeft: onDecrement,
    ArrowDown: onDecrement,
    Enter: onActivate,
  };
  const properties = {
    role: 'slider' as const,
    'aria-label': label,
    'aria-valuemin': minimum,
    'aria-valuemax': count,
    'aria-valuenow': value,
    'aria-valuetext': valueText,
    tabIndex: 0 as const,
    onKeyDown: (event: KeyboardEvent) => {
      const act = keys[event.key];
      if (!act) return;
      event.preventDefault();
      act();
    },
  };
  return properties;
};
