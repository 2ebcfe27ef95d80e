import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { clearAuth } from './authSlice';

/** What the app may show of a card. Its token and its other digits are never kept. */
export interface SavedCard {
  lastDigits: string;
  /** Key of the card type's picture; empty when it has none. */
  cardTypeAsset: string;
}

export interface PaymentState {
  savedCard: SavedCard | null;
}

const initialState: PaymentState = { savedCard: null };

export const paymentSlice = createSlice({
  name: 'payment',
  initialState,
  reducers: {
    setSavedPaymentMethod(state, { payload: { lastDigits, cardTypeAsset } }: PayloadAction<SavedCard>) {
      state.savedCard = { lastDigits, cardTypeAsset };
    },
    clearSavedPaymentMethod: () => initialState,
  },
  extraReducers: (builder) => builder.addCase(clearAuth, () => initialState),
  selectors: { selectSavedCard: (state) => state.savedCard },
});

export const { setSavedPaymentMethod, clearSavedPaymentMethod } = paymentSlice.actions;
export const { selectSavedCard } = paymentSlice.selectors;
