/**
 * Supplies a member's stored preferences, with capitalised keys. Recent searches run from the
 * latest stay to the earliest. Their dates put the year first, whereas badges put the month first,
 * so the two can't be parsed alike. Hotel ids are strings to keep leading zeros.
 */
export const mockSuccessResponse = {
  FilterCriteria: [{ corpCode: '1000000001', amenities: ['PETS'] }],
  FavoriteHotels: ['08947', '11316', '12674', '53031'].map((PropertyId) => ({ PropertyId })),
  RecentSearches: [
    {
      Location: 'Zandoro Grand Clearwater Beach, 100 Sample Street, Clearwater, Florida, United States',
      CheckInDate: '2025-09-09',
      CheckOutDate: '2025-09-10',
    },
    {
      CheckInDate: '2025-09-09',
      CheckOutDate: '2025-09-10',
      Location: 'Skerrow by Zandoro Orlando, 200 Sample Street, Orlando, Florida, United States',
    },
    { CheckOutDate: '2025-08-27', Location: 'Orvo 9 by Zandoro Durham West', CheckInDate: '2025-08-26' },
    { CheckInDate: '2025-08-19', Location: 'Vernosa by Zandoro Raleigh Durham', CheckOutDate: '2025-08-20' },
  ],
  ProfileBadge: ['WELCOME', 'INFOMASTER'].map((Code) => ({ EarningDate: '06/20/2023', Code, UnlockCode: 'Yes' })),
};
