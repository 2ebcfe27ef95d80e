export const HotelInfoCardIds = {
  stayDates: 'hotel-info-card-stay-dates',
  editDates: 'hotel-info-card-edit-dates',
  hotelName: 'hotel-info-card-hotel-name',
  rating: 'hotel-info-card-rating',
  ratingValue: 'hotel-info-card-rating-value',
  ratingCount: 'hotel-info-card-rating-count',
  propertyAttributeBadge: (text: string) => `hotel-info-card-badge-${text}`,
} as const;
