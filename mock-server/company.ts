import type { State } from './state';
import type { Tokens } from './tokens';
import type { OldNumber } from './world/booking';

/** What every route family works with. */
export type Company = {
  state: State;
  tokens: Tokens;
  /** Today as a day number; a test may fix it. */
  getToday: () => number;
  /** What becomes of a stay's confirmation number when it is changed; a test may choose. */
  changes: { oldNumber: OldNumber };
};
