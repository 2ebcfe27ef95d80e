/*
 * Holds the three texts of the lookup form, each with its own setter and selector. They are stored
 * just as given, without trimming or checking, so a reader also gets stray spaces or an empty
 * field.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The form in which a guest who isn't signed in looks up a reservation. */
export interface StaysState {
  firstName: string;
  lastName: string;
  confirmationNumber: string;
}

const initialState: StaysState = { firstName: '', lastName: '', confirmationNumber: '' };

export const staysSlice = createSlice({
  name: 'stays',
  initialState,
  reducers: {
    setFirstName(state, { payload }: PayloadAction<string>) {
      state.firstName = payload;
    },
    setLastName(state, { payload }: PayloadAction<string>) {
      state.lastName = payload;
    },
    setConfirmationNumber(state, { payload }: PayloadAction<string>) {
      state.confirmationNumber = payload;
    },
    // Puts back the initial state, which empties all three fields in one step.
    clearForm: () => initialState,
  },
  selectors: {
    selectFirstName: (state) => state.firstName,
    selectLastName: (state) => state.lastName,
    selectConfirmationNumber: (state) => state.confirmationNumber,
  },
});

export const { setFirstName, setLastName, setConfirmationNumber, clearForm } = staysSlice.actions;
export const { selectFirstName, selectLastName, selectConfirmationNumber } = staysSlice.selectors;
