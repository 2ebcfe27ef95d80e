export const HotelInformationScreenIds = {
  contentContainer: 'hotel-information-screen-content-container',
  title: 'hotel-information-screen-title',
  subtitle: 'hotel-information-screen-subtitle',
  description: 'hotel-information-screen-description',
} as const;
