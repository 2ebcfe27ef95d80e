import type { KeyboardEvent } from 'react';

/** The space bar presses checkboxes, radio buttons, switches and lists, not only buttons. */
export const spacebarPress = {
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    if (event.key !== ' ') return;
    event.preventDefault(); // or the page would scroll
    event.currentTarget.click();
  },
};
