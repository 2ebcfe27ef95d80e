/** To the nearest half star; a value in the middle goes up. */
export function normalizeStarRating(rating: number): number {
  return Math.round(rating * 2) / 2;
}

/** With one decimal; a value in the middle goes up. */
export function normalizeRatingForDisplay(rating: number): string {
  return (Math.round(rating * 10) / 10).toFixed(1);
}
