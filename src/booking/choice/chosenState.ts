import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '@/store/store';

const selectChoice = ({ booking }: RootState) => booking.choice;

const layOverBooking = createSelector(
  [({ booking }: RootState) => booking, selectChoice],
  // The special rate of the hotel's calendar has gone into the choice.
  (booking, choice) => (choice ? { ...booking, ...choice, propertyDates: null } : booking),
);

/** Codes of campaigns and partners follow the last link; those of a rate stay with it. */
const layOverLink = createSelector([({ deeplink }: RootState) => deeplink, selectChoice], (deeplink, choice) => {
  if (!choice) return deeplink;
  const { corpCode = '', groupCode = '' } = choice;
  return { ...deeplink, trackingParams: { ...deeplink.trackingParams, corpCode, groupCode } };
});

/** The state as everything behind the choice of a rate reads it: what was chosen, whatever is searched for since. */
export const getChosenState: (state: RootState) => RootState = createSelector(
  [(state: RootState) => state, layOverBooking, layOverLink],
  (state, booking, deeplink) => ({ ...state, booking, deeplink }),
);
