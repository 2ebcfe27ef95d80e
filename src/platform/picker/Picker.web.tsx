import { useImperativeHandle, useLayoutEffect, useRef } from 'react';

import './picker.css';
import type { PickerProps } from './types';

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

  // A browser tells only of changes. Without a choice nothing is selected, so that picking the first item is one.
  const showChoice = () => {
    const isKnown = value !== undefined && items.some((item) => item.value === value);
    if (select.current) select.current.selectedIndex = isKnown ? items.findIndex((item) => item.value === value) : -1;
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
        {items.map((item) => (
          <option key={item.value} value={item.value}>
            {item.label}
          </option>
        ))}
      </select>
      <div className="zand-picker-ring" />
    </>
  );
}
