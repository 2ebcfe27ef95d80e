import type { State } from './state';
import type { Tokens } from './tokens';

/** What every route family works with. */
export type Company = {
  state: State;
  tokens: Tokens;
  /** Today as a day number; a test may fix it. */
  getToday: () => number;
};
