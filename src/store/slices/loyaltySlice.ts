import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Figures of the member that texts and prices need before any request has been answered. */
export interface LoyaltyState {
  availablePoints: number;
  /** From promotion code to the end of the registration. */
  promotionEndDates: Record<string, string>;
  memberServicesTelephone: string | null;
  /** Values for the placeholders of texts, by the placeholder's name. */
  profileTokenData: Record<string, string>;
  acceleratorTokenData: Record<string, string>;
}

const initialState: LoyaltyState = {
  availablePoints: 0,
  promotionEndDates: {},
  memberServicesTelephone: null,
  profileTokenData: {},
  acceleratorTokenData: {},
};

export const loyaltySlice = createSlice({
  name: 'loyalty',
  initialState,
  reducers: {
    setAvailablePoints(state, { payload }: PayloadAction<number>) {
      state.availablePoints = payload;
    },
    setPromotionEndDates(state, { payload }: PayloadAction<Record<string, string>>) {
      state.promotionEndDates = payload;
    },
    setMemberServicesTelephone(state, { payload }: PayloadAction<string | null>) {
      state.memberServicesTelephone = payload;
    },
    setProfileTokenData(state, { payload }: PayloadAction<Record<string, string>>) {
      state.profileTokenData = payload;
    },
    setAcceleratorTokenData(state, { payload }: PayloadAction<Record<string, string>>) {
      state.acceleratorTokenData = payload;
    },
    clearLoyaltyData(state) {
      Object.assign(state, initialState);
    },
  },
  selectors: {
    selectAvailablePoints: (state) => state.availablePoints,
    selectPromotionEndDates: (state) => state.promotionEndDates,
    selectMemberServicesTelephone: (state) => state.memberServicesTelephone,
    selectProfileTokenData: (state) => state.profileTokenData,
    selectAcceleratorTokenData: (state) => state.acceleratorTokenData,
  },
});

export const {
  setAvailablePoints,
  setPromotionEndDates,
  setMemberServicesTelephone,
  setProfileTokenData,
  setAcceleratorTokenData,
  clearLoyaltyData,
} = loyaltySlice.actions;
export const {
  selectAvailablePoints,
  selectPromotionEndDates,
  selectMemberServicesTelephone,
  selectProfileTokenData,
  selectAcceleratorTokenData,
} = loyaltySlice.selectors;
