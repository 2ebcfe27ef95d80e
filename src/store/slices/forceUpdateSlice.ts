/*
 * Keeps the outcome of the app's version check together with the settings by which testers bend
 * that check. The check itself runs elsewhere: its outcome comes in through `setForceUpdateResult`
 * and its time through `setLastCheckedAt`, two separate actions. The debug settings sit in an
 * object of their own, so that a change of environment can drop the outcome and carry them over
 * whole.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { DeviceVersion } from '@/content/appConfig/types';

import { setEnvironment } from './appSlice';

/** "idle": not checked yet; "warn": an update is due; "blocked": the app can't be used without it. */
export type ForceUpdateStatus = 'idle' | 'ok' | 'warn' | 'blocked';

/** Set from the developer menu; null leaves the real value in force. */
export interface ForceUpdateDebug {
  enabledOverride: boolean | null;
  mockVersion: string | null;
  dropDeadDatePreset: 'past' | 'future' | null;
  cacheWindowMs: number | null;
  aemResponseOverride: 'fallback' | null;
  /** Each increase asks for a check at once. */
  triggerToken: number;
}

export interface ForceUpdateState {
  status: ForceUpdateStatus;
  config: DeviceVersion | null;
  /** In milliseconds since 1970. */
  lastCheckedAt: number | null;
  debug: ForceUpdateDebug;
}

/**
 * Ten seconds. Nothing in this slice applies it: `cacheWindowMs` stays null until
 * `setDebugCacheWindowMs` is dispatched.
 */
export const DEBUG_SHORT_CACHE_MS = 10_000;

const initialState: ForceUpdateState = {
  status: 'idle',
  config: null,
  lastCheckedAt: null,
  debug: {
    enabledOverride: null,
    mockVersion: null,
    dropDeadDatePreset: null,
    cacheWindowMs: null,
    aemResponseOverride: null,
    triggerToken: 0,
  },
};

export const forceUpdateSlice = createSlice({
  name: 'forceUpdate',
  initialState,
  reducers: {
    // Status and config are replaced together, so the two always stem from the same result.
    // `lastCheckedAt` is not touched here.
    setForceUpdateResult(state, { payload }: PayloadAction<Pick<ForceUpdateState, 'status' | 'config'>>) {
      state.status = payload.status;
      state.config = payload.config;
    },
    setLastCheckedAt(state, { payload }: PayloadAction<number | null>) {
      state.lastCheckedAt = payload;
    },
    // Unlike a change of environment, this clears the debug settings too and puts `triggerToken`
    // back to 0.
    resetForceUpdate: () => initialState,
    setDebugEnabledOverride(state, { payload }: PayloadAction<boolean | null>) {
      state.debug.enabledOverride = payload;
    },
    setDebugMockVersion(state, { payload }: PayloadAction<string | null>) {
      state.debug.mockVersion = payload;
    },
    setDebugDropDeadDatePreset(state, { payload }: PayloadAction<'past' | 'future' | null>) {
      state.debug.dropDeadDatePreset = payload;
    },
    setDebugCacheWindowMs(state, { payload }: PayloadAction<number | null>) {
      state.debug.cacheWindowMs = payload;
    },
    setDebugAemResponseOverride(state, { payload }: PayloadAction<'fallback' | null>) {
      state.debug.aemResponseOverride = payload;
    },
    // A counter needs no reset after use: going from 0 to 1 and then to 2, every request is a
    // visible change, where a flag already true would hide the second one.
    triggerForceUpdateCheck(state) {
      state.debug.triggerToken += 1;
    },
  },
  // What one environment demands says nothing of another. The testers' own settings stay.
  extraReducers: (builder) => builder.addCase(setEnvironment, ({ debug }) => ({ ...initialState, debug })),
  selectors: {
    selectForceUpdateStatus: (state) => state.status,
    /** True once a tester has set anything. */
    selectIsForceUpdateTried: ({ debug }) => Object.values(debug).some(Boolean),
    selectForceUpdateConfig: (state) => state.config,
    selectLastCheckedAt: (state) => state.lastCheckedAt,
    // Any changed setting gives a new object here, a raised `triggerToken` included.
    selectForceUpdateDebug: (state) => state.debug,
  },
});

export const {
  setForceUpdateResult,
  setLastCheckedAt,
  resetForceUpdate,
  setDebugEnabledOverride,
  setDebugMockVersion,
  setDebugDropDeadDatePreset,
  setDebugCacheWindowMs,
  setDebugAemResponseOverride,
  triggerForceUpdateCheck,
} = forceUpdateSlice.actions;
export const {
  selectForceUpdateStatus,
  selectIsForceUpdateTried,
  selectForceUpdateConfig,
  selectLastCheckedAt,
  selectForceUpdateDebug,
} = forceUpdateSlice.selectors;
