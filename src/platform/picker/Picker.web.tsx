import { useImperativeHandle, useLayoutEffect, useRef } from 'react';

import { useAfterPaint } from '../afterPaint/useAfterPaint';
import './picker.css';
import type { PickerProps } from './types';

/** A form may hold two lists of all countries. They are built when it has been shown, and before anybody can open one. */
const SETTLING_MS = 200;

function openList(select: HTMLSelectElement) {
  select.focus();
  try {
    select.showPicker();
  } catch {
    // Older browsers open the list with the keyboard only: it has the focus now.
  }
}

/** The browser's own list, invisible over what the field draws. */
export function Picker({ ref, items, value, onPick, enabled = true, isHidden = true, ...props }: PickerProps) {
  const select = useRef<HTMLSelectElement>(null);
  const isSettled = useAfterPaint<boolean>(true, { first: false, delayMs: SETTLING_MS });
  const listed = isSettled ? items : items.filter((item) => item.value === value);

  // A browser tells only of changes. Without a choice nothing is selected, so that picking the first item is one.
  const showChoice = () => {
    const index = value === undefined ? -1 : listed.findIndex((item) => item.value === value);
    if (select.current) select.current.selectedIndex = index;
  };
  useLayoutEffect(showChoice);

  useImperativeHandle(ref, () => ({
    open: () => {
      if (select.current) openList(select.current);
    },
  }));

  return (
    <>
      <select
        aria-describedby={props.describedBy}
        aria-invalid={props.isInvalid || undefined}
        aria-label={props.accessibilityLabel}
        aria-required={props.isRequired || undefined}
        className={isHidden ? 'zand-picker zand-picker-hidden' : 'zand-picker'}
        data-testid={props.testID}
        disabled={!enabled}
        onChange={(event) => {
          const picked = event.target.value;
          showChoice();
          onPick(picked);
        }}
        ref={select}
      >
        {listed.map((item) => (
          <option key={item.value} value={item.value}>
            {item.label}
          </option>
        ))}
      </select>
      <div className="zand-picker-ring" />
    </>
  );
}
