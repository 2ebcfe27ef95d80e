import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface AlertsState {
  /** Alerts that the guest has put off until the next launch. */
  remindMeLaterIds: string[];
}

const initialState: AlertsState = { remindMeLaterIds: [] };

export const alertsSlice = createSlice({
  name: 'alerts',
  initialState,
  reducers: {
    remindMeLater(state, { payload: id }: PayloadAction<string>) {
      if (!state.remindMeLaterIds.includes(id)) state.remindMeLaterIds.push(id);
    },
    removeRemindMeLater(state, { payload: id }: PayloadAction<string>) {
      state.remindMeLaterIds = state.remindMeLaterIds.filter((held) => held !== id);
    },
  },
  selectors: { selectRemindMeLaterIds: (state) => state.remindMeLaterIds },
});

export const { remindMeLater, removeRemindMeLater } = alertsSlice.actions;
export const { selectRemindMeLaterIds } = alertsSlice.selectors;
