/*
 * Checks the rounding of ratings by itself, then the condensed form as drawn and as read aloud.
 */
import { screen } from '@testing-library/react-native';

import { renderComponent } from '../../../jest/renderComponent';
import { normalizeRatingForDisplay, normalizeStarRating } from './ratings';
import { StarRating } from './StarRating';

// The two roundings are independent: 4.2 draws 4 stars but reads 4.2, and 2.25 goes up in both.
test.each([
  [4.3, 4.5, '4.3'],
  [4.2, 4, '4.2'],
  [2.25, 2.5, '2.3'],
  [2.75, 3, '2.8'],
  [4.25, 4.5, '4.3'],
  [4, 4, '4.0'],
])('a rating of %d draws %d stars and reads %s', (rating, stars, text) => {
  expect(normalizeStarRating(rating)).toBe(stars);
  expect(normalizeRatingForDisplay(rating)).toBe(text);
});

// The label keeps 4.25, though the visible text is rounded to 4.3.
test('says the rating as it was given', async () => {
  await renderComponent(<StarRating condensed rating={4.25} />);
  expect(screen.getByLabelText('4.25 out of 5 stars')).toHaveTextContent('4.3');
});
