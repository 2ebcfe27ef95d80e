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
  /** A new telephone number whose owner has not allowed text messages yet: the leave for the old one must be taken back. */
  phoneToOptOut: string;
}

const initialState: LoyaltyState = {
  availablePoints: 0,
  promotionEndDates: {},
  memberServicesTelephone: null,
  profileTokenData: {},
  acceleratorTokenData: {},
  phoneToOptOut: '',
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
    setPhoneToOptOut(state, { payload }: PayloadAction<string>) {
      state.phoneToOptOut = payload;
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
    selectPhoneToOptOut: (state) => state.phoneToOptOut,
  },
});

export const {
  setAvailablePoints,
  setPromotionEndDates,
  setMemberServicesTelephone,
  setProfileTokenData,
  setAcceleratorTokenData,
  setPhoneToOptOut,
  clearLoyaltyData,
} = loyaltySlice.actions;
export const {
  selectAvailablePoints,
  selectPromotionEndDates,
  selectMemberServicesTelephone,
  selectProfileTokenData,
  selectAcceleratorTokenData,
  selectPhoneToOptOut,
} = loyaltySlice.selectors;
