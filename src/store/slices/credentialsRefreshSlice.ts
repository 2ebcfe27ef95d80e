import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Marks that tokens are being refreshed, so that the many places that ask for it start one refresh only. */
export interface CredentialsRefreshState {
  /** When the running refresh began, in milliseconds since 1970. */
  inFlightSince: number | null;
}

const initialState: CredentialsRefreshState = { inFlightSince: null };

export const credentialsRefreshSlice = createSlice({
  name: 'credentialsRefresh',
  initialState,
  reducers: {
    credentialsRefreshStarted(state, { payload: stamp }: PayloadAction<number>) {
      state.inFlightSince = stamp;
    },
    /** A refresh ends its own mark only: a slow one must not end that of the refresh that took over. */
    credentialsRefreshFinished(state, { payload: stamp }: PayloadAction<number>) {
      if (state.inFlightSince === stamp) state.inFlightSince = null;
    },
  },
  selectors: { selectCredentialsRefreshInFlightSince: (state) => state.inFlightSince },
});

export const { credentialsRefreshStarted, credentialsRefreshFinished } = credentialsRefreshSlice.actions;
export const { selectCredentialsRefreshInFlightSince } = credentialsRefreshSlice.selectors;
