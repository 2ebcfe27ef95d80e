import { type KeyboardEvent, useLayoutEffect, useRef } from 'react';

import './wheel.css';
import type { WheelProps } from './types';

/** Keep it equal to the height in the style sheet. */
const ITEM_HEIGHT = 48;

const steps: Readonly<Record<string, number>> = {
  ArrowDown: 1,
  ArrowUp: -1,
  PageDown: 5,
  PageUp: -5,
  End: Infinity,
  Home: -Infinity,
};

/** A list that snaps to its items. It turns with a finger, the mouse wheel, a press on an item and the arrow keys. */
export function Wheel({ items, value, onChange, accessibilityLabel, testID }: WheelProps) {
  const list = useRef<HTMLDivElement>(null);
  const index = items.findIndex((item) => item.value === value);
  const choose = (position: number) => {
    const chosen = items[Math.min(Math.max(position, 0), items.length - 1)];
    if (chosen && chosen.value !== value) onChange(chosen.value);
  };

  // Only when the value came from elsewhere: a list that is being turned is there already.
  useLayoutEffect(() => {
    const { current } = list;
    if (current && Math.round(current.scrollTop / ITEM_HEIGHT) !== index) current.scrollTop = index * ITEM_HEIGHT;
  }, [index]);

  const turn = (event: KeyboardEvent) => {
    const step = steps[event.key];
    if (!step) return;
    event.preventDefault();
    choose(index + step);
  };

  return (
    <div
      aria-label={accessibilityLabel}
      aria-valuemax={items.length - 1}
      aria-valuemin={0}
      aria-valuenow={index}
      aria-valuetext={items[index]?.label}
      className="zand-wheel"
      data-testid={testID}
      onKeyDown={turn}
      role="slider"
      tabIndex={0}
    >
      <div
        className="zand-wheel-list"
        onScroll={({ currentTarget }) => choose(Math.round(currentTarget.scrollTop / ITEM_HEIGHT))}
        ref={list}
        tabIndex={-1}
      >
        {items.map((item, position) => (
          // Keys and screen readers use the slider.
          <div
            className="zand-wheel-item"
            data-chosen={item.value === value || undefined}
            key={item.value}
            onClick={() => choose(position)}
          >
            {item.label}
          </div>
        ))}
      </div>
    </div>
  );
}
