import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export const ToastType = {
  SUCCESS: 'success',
  ERROR: 'error',
  ERROR_OUTLINE: 'errorOutline',
  WARNING: 'warning',
  INFO: 'info',
} as const;
export type ToastType = (typeof ToastType)[keyof typeof ToastType];

export const ToastPosition = { TOP: 'top', BOTTOM: 'bottom' } as const;
export type ToastPosition = (typeof ToastPosition)[keyof typeof ToastPosition];

/** Where a toast is drawn: above the screens, or above an open bottom sheet. */
export const ToastScope = { BOTTOM_SHEET: 'bottomSheet', SCREEN: 'screen' } as const;
export type ToastScope = (typeof ToastScope)[keyof typeof ToastScope];

export interface ToastState {
  type: ToastType;
  message: string;
  /** A text, or the key of a text with the values of its placeholders. */
  title?: string | { key: string; values?: Record<string, string | number> } | null;
  position: ToastPosition;
  dismissable?: boolean;
  /** Milliseconds that it stays; without them it stays until it is closed. */
  duration?: number | null;
  scope: ToastScope;
  /** The height of a bar at the lower edge that must stay in reach. */
  barHeight?: number;
  /** Names the action that a press on the toast runs. */
  actionId?: string;
}

type Defaulted = 'type' | 'position' | 'scope';
export type ToastRequest = Omit<ToastState, Defaulted> & { [Field in Defaulted]?: ToastState[Field] | '' };

const initialState: { toast: ToastState | null } = { toast: null };

/** One toast at a time: a new one takes the place of the last. */
export const toastSlice = createSlice({
  name: 'toast',
  initialState,
  reducers: {
    setToast(state, { payload }: PayloadAction<ToastRequest>) {
      state.toast = {
        ...payload,
        type: payload.type || ToastType.INFO,
        position: payload.position || ToastPosition.TOP,
        scope: payload.scope || ToastScope.SCREEN,
      };
    },
    clearToast: () => initialState,
  },
  selectors: { selectToast: (state) => state.toast },
});

export const { setToast, clearToast } = toastSlice.actions;
export const { selectToast } = toastSlice.selectors;
