/*
 * Checks that the guest rating section appears only when at least one hotel has a rating.
 */
import { screen } from '@testing-library/react-native';

import type { SearchResultProperty } from '@/booking/search/types';

import { renderComponent } from '../../../../../jest/renderComponent';
import { DEFAULT_GUEST_RATING_OPTION } from '../filters/options';
import { GuestRating } from './GuestRating';

// One real rating among unrated hotels is enough. In the second case null, undefined and '0' all
// count as unrated; in the third there are no hotels at all.
test.each([
  [[null, '4.5'], true],
  [[null, undefined, '0'], false],
  [[], false],
])('among hotels rated %j guests choose by rating: %s', async (ratings, isOffered) => {
  const filter = { applied: DEFAULT_GUEST_RATING_OPTION, pending: DEFAULT_GUEST_RATING_OPTION };
  const properties = ratings.map((rating) => ({ rating }) as SearchResultProperty);
  const actions = { setPending: jest.fn(), apply: jest.fn(), clear: jest.fn() };
  await renderComponent(<GuestRating filter={{ ...filter, ...actions }} properties={properties} />);
  // queryAllByText gives an empty list where getAllByText would throw, so one assertion covers
  // both outcomes.
  expect(screen.queryAllByText('Guest rating')).toHaveLength(isOffered ? 1 : 0);
});
