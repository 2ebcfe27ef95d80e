/*
 * Keeps three separate things about notifications: the one being opened, a short history of those
 * recorded, and how the last deep link ended. No reducer here reads or changes another's field, so
 * recording a history entry or an outcome doesn't clear the pending notification; that takes an
 * action of its own. The pending notification and the outcome hold one value at a time, while the
 * history grows up to a limit.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface NotificationPayload {
  messageId?: string;
  title?: string;
  body?: string;
  data?: Record<string, unknown>;
}

export interface NotificationHistoryEntry {
  id: string;
  /** In milliseconds since 1970. */
  timestamp: number;
  source: 'tap' | 'cold-start-fallback';
  title?: string;
  body?: string;
  data?: Record<string, unknown>;
  /** The link found in the notification, and the key under which it stood. */
  extractedUrl?: string;
  extractedUrlKey?: string;
}

export type FallbackOutcome = 'invalid-url-home' | 'webview' | 'external-browser' | 'home';

export interface DeepLinkOutcome {
  /** In milliseconds since 1970. */
  timestamp: number;
  url: string;
  resolved: boolean;
  destinationType?: string;
  destinationScreen?: string;
  fallbackOutcome?: FallbackOutcome;
  errors: { step: string; message: string }[];
}

export interface NotificationSliceState {
  /** The notification that is being opened. */
  pendingNotification: NotificationPayload | null;
  /** Newest first. */
  notificationHistory: NotificationHistoryEntry[];
  lastDeepLinkOutcome: DeepLinkOutcome | null;
}

const HISTORY_LIMIT = 5;

const initialState: NotificationSliceState = {
  pendingNotification: null,
  notificationHistory: [],
  lastDeepLinkOutcome: null,
};

export const notificationSlice = createSlice({
  name: 'notification',
  initialState,
  reducers: {
    setPendingNotification(state, { payload }: PayloadAction<NotificationPayload>) {
      state.pendingNotification = payload;
    },
    clearPendingNotification(state) {
      state.pendingNotification = null;
    },
    recordNotificationHistory(state, { payload }: PayloadAction<NotificationHistoryEntry>) {
      // Putting the new entry first and then cutting the end drops the oldest: with 5, 4, 3, 2, 1
      // held, adding 6 leaves 6, 5, 4, 3, 2. Entries aren't compared, so an id that is recorded
      // twice takes two of the five places.
      state.notificationHistory = [payload, ...state.notificationHistory].slice(0, HISTORY_LIMIT);
    },
    clearNotificationHistory(state) {
      state.notificationHistory = [];
    },
    recordDeepLinkOutcome(state, { payload }: PayloadAction<DeepLinkOutcome>) {
      // Replaces the former outcome whole, so errors of an earlier link never mix with those of
      // this one.
      state.lastDeepLinkOutcome = payload;
    },
  },
  selectors: {
    selectPendingNotification: (state) => state.pendingNotification,
    selectNotificationHistory: (state) => state.notificationHistory,
    selectLastDeepLinkOutcome: (state) => state.lastDeepLinkOutcome,
  },
});

export const {
  setPendingNotification,
  clearPendingNotification,
  recordNotificationHistory,
  clearNotificationHistory,
  recordDeepLinkOutcome,
} = notificationSlice.actions;
export const { selectPendingNotification, selectNotificationHistory, selectLastDeepLinkOutcome } =
  notificationSlice.selectors;
