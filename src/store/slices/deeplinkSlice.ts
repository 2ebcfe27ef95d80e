import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { NavigationState, PartialState } from '@react-navigation/native';

import { setEnvironment } from './appSlice';

/** Parameters of a link, once they have been read and checked. */
export type LinkParams = Record<string, string | number | boolean | number[]>;

export interface PendingDestination {
  screen: string;
  validatedParams: LinkParams;
  /** In milliseconds since 1970. */
  createdAt: number;
}

export interface EnrollmentOrigin {
  navState: PartialState<NavigationState>;
  source: 'inApp' | 'deeplink';
  /** In milliseconds since 1970. */
  createdAt: number;
  /** Whether the new member is signed in with the tokens that the enrollment's last page hands over. */
  autoSignInAfterEnrollment: boolean;
}

export interface DeeplinkState {
  /** Codes of the campaign or partner that led here, by parameter name. */
  trackingParams: Record<string, string>;
  sessionParams: LinkParams;
  /** Last activity while there are tracking codes, in milliseconds since 1970. */
  lastActivityAt: number | null;
  /** Opened once the guest has signed in. */
  pendingDestination: PendingDestination | null;
  /** Where to return once the guest has enrolled. */
  enrollmentOrigin: EnrollmentOrigin | null;
  /** The marketing channel that led to this launch. */
  channel: string;
  channelResolved: boolean;
}

const initialState: DeeplinkState = {
  trackingParams: {},
  sessionParams: {},
  lastActivityAt: null,
  pendingDestination: null,
  enrollmentOrigin: null,
  channel: 'direct',
  channelResolved: false,
};

export const deeplinkSlice = createSlice({
  name: 'deeplink',
  initialState,
  reducers: {
    setTrackingParams: {
      prepare: (params: Record<string, string>) => ({ payload: params, meta: { now: Date.now() } }),
      reducer(state, { payload, meta }: PayloadAction<Record<string, string>, string, { now: number }>) {
        state.trackingParams = payload;
        state.lastActivityAt = meta.now;
      },
    },
    clearTrackingParams(state) {
      state.trackingParams = {};
      state.lastActivityAt = null;
    },
    clearIATA(state) {
      delete state.trackingParams.IATA;
    },
    setSessionParams(state, { payload }: PayloadAction<LinkParams>) {
      state.sessionParams = payload;
    },
    clearSessionParams(state) {
      state.sessionParams = {};
    },
    setLastActivityAt(state, { payload }: PayloadAction<number | null>) {
      state.lastActivityAt = payload;
    },
    setPendingDestination(state, { payload }: PayloadAction<PendingDestination>) {
      state.pendingDestination = payload;
    },
    clearPendingDestination(state) {
      state.pendingDestination = null;
    },
    /** An enrollment started in the app never takes the place to which a link's guest is to return. */
    setEnrollmentOrigin(state, { payload }: PayloadAction<EnrollmentOrigin>) {
      if (state.enrollmentOrigin?.source === 'deeplink' && payload.source === 'inApp') return;
      state.enrollmentOrigin = payload;
    },
    clearEnrollmentOrigin(state) {
      state.enrollmentOrigin = null;
    },
    setChannel(state, { payload }: PayloadAction<string>) {
      state.channel = payload;
      state.channelResolved = true;
    },
  },
  // The codes and places of a link are those of its own environment. The launch remains the one that it was.
  extraReducers: (builder) =>
    builder.addCase(setEnvironment, ({ channel, channelResolved }) => ({ ...initialState, channel, channelResolved })),
  selectors: {
    selectTrackingParams: (state) => state.trackingParams,
    selectTrackingParam: (state, key: string): string | undefined => state.trackingParams[key],
    selectSessionParams: (state) => state.sessionParams,
    selectLastActivityAt: (state) => state.lastActivityAt,
    selectPendingDestination: (state) => state.pendingDestination,
    selectEnrollmentOrigin: (state) => state.enrollmentOrigin,
    selectChannel: (state) => state.channel,
    selectChannelResolved: (state) => state.channelResolved,
  },
});

export const {
  setTrackingParams,
  clearTrackingParams,
  clearIATA,
  setSessionParams,
  clearSessionParams,
  setLastActivityAt,
  setPendingDestination,
  clearPendingDestination,
  setEnrollmentOrigin,
  clearEnrollmentOrigin,
  setChannel,
} = deeplinkSlice.actions;
export const {
  selectTrackingParams,
  selectTrackingParam,
  selectSessionParams,
  selectLastActivityAt,
  selectPendingDestination,
  selectEnrollmentOrigin,
  selectChannel,
  selectChannelResolved,
} = deeplinkSlice.selectors;
