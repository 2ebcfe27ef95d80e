import type { KeyboardEvent } from 'react';

import type { KeyGrid } from './types';

const getSteps = (columns: number): Record<string, number | undefined> => ({
  ArrowLeft: -1,
  ArrowRight: 1,
  ArrowUp: -columns,
  ArrowDown: columns,
});

export const keyGrid: KeyGrid = {
  getGridProps: (columns) => {
    const onKeyDown = (event: KeyboardEvent<HTMLElement>) => {
      const step = getSteps(columns)[event.key];
      if (!step) return;
      event.preventDefault(); // the page would scroll as well
      const cells = [...event.currentTarget.querySelectorAll<HTMLElement>('[role="button"]')];
      cells[cells.indexOf(event.target as HTMLElement) + step]?.focus();
    };
    return { onKeyDown } as object;
  },
  getCellProps: ({ isTabStop, isSelected }) => ({
    tabIndex: isTabStop ? 0 : -1,
    // Browsers know selected rows and options, but no selected buttons.
    ...(isSelected && { 'aria-pressed': true }),
  }),
};
