/*
 * Holds one flag that starts as false and takes whatever value the action brings, so the same
 * action can set it and take it back.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface OnboardingState {
  onboardingComplete: boolean;
}

const initialState: OnboardingState = { onboardingComplete: false };

export const onboardingSlice = createSlice({
  name: 'onboarding',
  initialState,
  reducers: {
    setOnboarding(state, { payload }: PayloadAction<OnboardingState>) {
      // Only the flag is copied; other fields of the payload don't reach the state.
      state.onboardingComplete = payload.onboardingComplete;
    },
  },
  selectors: { selectOnboardingComplete: (state) => state.onboardingComplete },
});

export const { setOnboarding } = onboardingSlice.actions;
/** @deprecated Stays false, also for who has seen it all: `getHasCompletedOnboarding` tells. */
export const { selectOnboardingComplete } = onboardingSlice.selectors;
