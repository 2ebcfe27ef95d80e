import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Flags that a developer has set by hand for this run. */
export interface FeatureFlagDebugState {
  overrides: Record<string, boolean>;
}

const initialState: FeatureFlagDebugState = { overrides: {} };

export const featureFlagDebugSlice = createSlice({
  name: 'featureFlagDebug',
  initialState,
  reducers: {
    /** Null takes the override away; false is an override too. */
    setEpicFlagOverride(state, { payload: { key, value } }: PayloadAction<{ key: string; value: boolean | null }>) {
      if (value === null) delete state.overrides[key];
      else state.overrides[key] = value;
    },
    clearEpicFlagOverrides: () => initialState,
  },
  selectors: { selectEpicFlagOverrides: (state) => state.overrides },
});

export const { setEpicFlagOverride, clearEpicFlagOverrides } = featureFlagDebugSlice.actions;
export const { selectEpicFlagOverrides } = featureFlagDebugSlice.selectors;
