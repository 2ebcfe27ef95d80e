export type UpcomingStay = {
  variant: 'upcoming';
  sectionLabel: string;
  locationLines: string[];
  partyDescription: string;
  nightsLabel: string;
  stayDates: string;
};

export type HotelInformation = {
  variant: 'information';
  title: string;
  location?: string;
  ratingLabel?: string;
  badgeLabel?: string;
};

export type PastStay = {
  variant?: undefined;
  propertyName: string;
  stayDates: string;
  onBookAgainPress: () => void;
  onFeedbackPress?: () => void;
};

export type PropertyCardSmallProps = (UpcomingStay | HotelInformation | PastStay) & {
  imageUrl?: string;
  brandIconUrl?: string | null;
  isFavorite: boolean;
  onPress?: () => void;
  onWishlistPress: () => void;
  /** Called first when the picture is pressed; a press elsewhere on the card doesn't call it. */
  onImagePressAnalytics?: () => void;
  wishlistAccessibilityLabel: string;
  wishlistDisabled?: boolean;
  testID?: string;
};
