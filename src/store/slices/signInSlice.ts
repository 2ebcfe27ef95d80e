import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { RequestSecrets } from '@/platform/authSession/types';

import { setEnvironment } from './appSlice';

export interface OpenSignIn extends RequestSecrets {
  /** In milliseconds since 1970. */
  openedAt: number;
}

interface SignInState {
  /** The sign-in whose page is open. */
  open: OpenSignIn | null;
}

const initialState: SignInState = { open: null };

/** Written to the encrypted store before the page opens: the phone may end the app behind it. */
export const signInSlice = createSlice({
  name: 'signIn',
  initialState,
  reducers: {
    setOpenSignIn(state, { payload }: PayloadAction<OpenSignIn | null>) {
      state.open = payload;
    },
  },
  // Its page belongs to the old environment.
  extraReducers: (builder) => builder.addCase(setEnvironment, () => initialState),
  selectors: { selectOpenSignIn: (state) => state.open },
});

export const { setOpenSignIn } = signInSlice.actions;
export const { selectOpenSignIn } = signInSlice.selectors;
