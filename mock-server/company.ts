import type { State } from './state';

/** What every route family works with. */
export type Company = {
  state: State;
  /** Today as a day number; a test may fix it. */
  getToday: () => number;
};
