import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { TextStyle } from 'react-native';

/** A text, or the key of a text with the values of its placeholders; either may have a style of its own. */
export type TooltipRun =
  | string
  | { message: string; style?: TextStyle }
  | { key: string; params?: Record<string, string | number>; style?: TextStyle };

export type TooltipMessage = TooltipRun | TooltipRun[];

export interface TooltipState {
  message: TooltipMessage;
  /** False while it goes away; the tooltip then removes itself. */
  visible: boolean;
}

const initialState: { tooltip: TooltipState | null } = { tooltip: null };

export const tooltipSlice = createSlice({
  name: 'tooltip',
  initialState,
  reducers: {
    setTooltip: (_state, { payload }: PayloadAction<{ message: TooltipMessage; visible?: boolean }>) => ({
      tooltip: { ...payload, visible: true },
    }),
    dismissTooltip(state) {
      if (state.tooltip) state.tooltip.visible = false;
    },
    clearTooltip: () => initialState,
  },
  selectors: { selectTooltip: (state) => state.tooltip },
});

export const { setTooltip, dismissTooltip, clearTooltip } = tooltipSlice.actions;
export const { selectTooltip } = tooltipSlice.selectors;
