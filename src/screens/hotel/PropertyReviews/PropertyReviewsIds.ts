export const PropertyReviewsIds = {
  averageRating: 'average-rating',
  subratingName: (name: string) => `subrating-name-${name}`,
  subratingStars: (name: string) => `subrating-stars-${name}`,
  viewContainer: 'reviews-screen-view-container',
} as const;
