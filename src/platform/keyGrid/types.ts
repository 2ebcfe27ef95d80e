import type { ViewProps } from 'react-native';

/** Rows of buttons that a keyboard reaches with one press of Tab and walks through with the arrow keys. */
export interface KeyGrid {
  /** For the element around the buttons, of which there are `columns` in each row. */
  getGridProps: (columns: number) => ViewProps;
  /** For each button. Tab stops only at those that say so. */
  getCellProps: (cell: { isTabStop: boolean; isSelected: boolean }) => { tabIndex?: 0 | -1 };
}
