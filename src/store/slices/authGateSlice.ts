import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface AuthGateState {
  /** The guest went on without signing in: later launches don't ask again. */
  hasSkippedAuthGate: boolean;
  showSplashScreen: boolean;
}

const initialState: AuthGateState = { hasSkippedAuthGate: false, showSplashScreen: true };

export const authGateSlice = createSlice({
  name: 'authGate',
  initialState,
  reducers: {
    setHasSkippedAuthGate(state, { payload }: PayloadAction<boolean>) {
      state.hasSkippedAuthGate = payload;
    },
    setShouldShowSplashScreen(state, { payload }: PayloadAction<boolean>) {
      state.showSplashScreen = payload;
    },
  },
  selectors: {
    selectHasSkippedAuthGate: (state) => state.hasSkippedAuthGate,
    selectShowSplashScreen: (state) => state.showSplashScreen,
  },
});

export const { setHasSkippedAuthGate, setShouldShowSplashScreen } = authGateSlice.actions;
export const { selectHasSkippedAuthGate } = authGateSlice.selectors;
/** @deprecated Stays true, also when the splash has ended: `shouldSkipSplash` tells whether it is shown at all. */
export const { selectShowSplashScreen } = authGateSlice.selectors;
