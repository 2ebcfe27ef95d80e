/*
 * Holds what the session-replay service reported about this session, with a flag that tells a
 * report from the empty start. One action stores the three texts and raises the flag in the same
 * step, so a reader never sees the flag up beside texts from before the report. Clearing puts back
 * the initial state, flag included.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** How the session-replay service names this session. */
export interface QuantumMetricSession {
  sessionCookie: string;
  userString: string;
  replayUrl: string;
}

export interface QuantumMetricState extends QuantumMetricSession {
  /** The service has reported its session. */
  isReady: boolean;
}

const initialState: QuantumMetricState = { sessionCookie: '', userString: '', replayUrl: '', isReady: false };

export const quantumMetricSlice = createSlice({
  name: 'quantumMetric',
  initialState,
  reducers: {
    // Builds a new state from the three named fields, so nothing else in the payload gets in. The
    // flag goes up even if a text is empty.
    setQuantumMetricSession: (
      _state,
      { payload: { sessionCookie, userString, replayUrl } }: PayloadAction<QuantumMetricSession>,
    ) => ({ sessionCookie, userString, replayUrl, isReady: true }),
    clearQuantumMetricSession: () => initialState,
  },
  selectors: {
    selectQuantumMetricSession: (state) => state,
    selectQuantumMetricSessionCookie: (state) => state.sessionCookie,
    selectQuantumMetricUserString: (state) => state.userString,
    selectQuantumMetricReplayUrl: (state) => state.replayUrl,
    selectQuantumMetricIsReady: (state) => state.isReady,
  },
});

export const { setQuantumMetricSession, clearQuantumMetricSession } = quantumMetricSlice.actions;
export const {
  selectQuantumMetricSession,
  selectQuantumMetricSessionCookie,
  selectQuantumMetricUserString,
  selectQuantumMetricReplayUrl,
  selectQuantumMetricIsReady,
} = quantumMetricSlice.selectors;
