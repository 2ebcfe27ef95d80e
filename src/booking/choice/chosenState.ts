import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '@/store/store';

const layOverBooking = createSelector([({ booking }: RootState) => booking], (booking) => {
  if (!booking.choice) return booking;
  const { corpCode: _corpCode, groupCode: _groupCode, ...choice } = booking.choice;
  return { ...booking, ...choice, propertyDates: null }; // its special rate has gone into the choice
});

/** Codes of campaigns and partners follow the last link; those of a rate stay with it. */
const layOverLink = createSelector(
  [({ deeplink }: RootState) => deeplink, ({ booking }: RootState) => booking.choice],
  (deeplink, choice) => {
    if (!choice) return deeplink;
    const { corpCode: _corpCode, groupCode: _groupCode, ...codes } = deeplink.trackingParams;
    const { corpCode, groupCode } = choice;
    return {
      ...deeplink,
      trackingParams: { ...codes, ...(corpCode && { corpCode }), ...(groupCode && { groupCode }) },
    };
  },
);

/** The state as everything behind the choice of a rate reads it: what was chosen, whatever is searched for since. */
export const getChosenState: (state: RootState) => RootState = createSelector(
  [(state: RootState) => state, layOverBooking, layOverLink],
  (state, booking, deeplink) => ({ ...state, booking, deeplink }),
);
