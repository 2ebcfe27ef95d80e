import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The card partner's answer: whether it would give this guest the card, and if not, whether a new request may help. */
export type PreScreenOutcome =
  | { qualified: true; preScreenId: string; offerId: string }
  | { qualified: false; blocksReapply: boolean };

export interface BarclaysState {
  preScreenOutcome: PreScreenOutcome | null;
  /** Codes of the cards applied for in this run, trimmed and in upper case. */
  appliedCardCpcCodes: string[];
}

const initialState: BarclaysState = { preScreenOutcome: null, appliedCardCpcCodes: [] };

export const barclaysSlice = createSlice({
  name: 'barclays',
  initialState,
  reducers: {
    setPreScreenOutcome(state, { payload }: PayloadAction<PreScreenOutcome>) {
      state.preScreenOutcome = payload;
    },
    clearPreScreenOutcome(state) {
      state.preScreenOutcome = null;
    },
    /** The code comes from a web page's message, so it may be anything. */
    addAppliedCardCpcCode(state, { payload }: PayloadAction<unknown>) {
      const code = typeof payload === 'string' ? payload.trim().toUpperCase() : '';
      if (code && !state.appliedCardCpcCodes.includes(code)) state.appliedCardCpcCodes.push(code);
    },
    clearAppliedCardCpcCodes(state) {
      state.appliedCardCpcCodes = [];
    },
  },
  selectors: {
    selectPreScreenOutcome: (state) => state.preScreenOutcome,
    selectAppliedCardCpcCodes: (state) => state.appliedCardCpcCodes,
  },
});

export const { setPreScreenOutcome, clearPreScreenOutcome, addAppliedCardCpcCode, clearAppliedCardCpcCodes } =
  barclaysSlice.actions;
export const { selectPreScreenOutcome, selectAppliedCardCpcCodes } = barclaysSlice.selectors;
