/*
 * Remembers the sort order and the amenities chosen for a search. Each has its own setter, and
 * changing one leaves the other as it is.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface SearchPreferencesState {
  sortOrder: string;
  selectedAmenities: string[];
}

const initialState: SearchPreferencesState = { sortOrder: 'noPreference', selectedAmenities: [] };

export const searchPreferencesSlice = createSlice({
  name: 'searchPreferences',
  initialState,
  reducers: {
    setSortOrder(state, { payload }: PayloadAction<string>) {
      state.sortOrder = payload;
    },
    setSelectedAmenities(state, { payload }: PayloadAction<string[]>) {
      // The list replaces the old one: to add an amenity, a caller sends the earlier ones too.
      // Order and duplicates stay as sent.
      state.selectedAmenities = payload;
    },
  },
  selectors: {
    selectSortOrder: (state) => state.sortOrder,
    selectSelectedAmenities: (state) => state.selectedAmenities,
  },
});

export const { setSortOrder, setSelectedAmenities } = searchPreferencesSlice.actions;
export const { selectSortOrder, selectSelectedAmenities } = searchPreferencesSlice.selectors;
