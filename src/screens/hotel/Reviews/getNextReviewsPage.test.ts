/*
 * Checks which page follows an answer when a full page has 20 reviews. A known total decides
 * alone; without one, a full page promises another and a shorter one ends the list.
 */
import type { PropertyReviewsResponse } from '@/services/search/types';

import { getNextReviewsPage } from './useGetPropertyReviews';

type Page = PropertyReviewsResponse['data']['searchProperties']['properties'];

const answer = (page: Partial<Page>) =>
  ({ data: { searchProperties: { properties: page } } }) as PropertyReviewsResponse;
/**
 * Empty objects will do, as only their number matters.
 */
const reviews = (count: number) => Array.from({ length: count }, () => ({})) as Page['reviews'];

// With an empty pagination the current page counts as 1, so 2 follows; with no pagination at all
// nothing does.
test.each<[string, PropertyReviewsResponse, number | undefined]>([
  ['the first of 13', answer({ pagination: { currentPage: 1, totalPages: 13 } }), 2],
  ['the last of 13', answer({ pagination: { currentPage: 13, totalPages: 13 }, reviews: reviews(20) }), undefined],
  ['a full one of who knows how many', answer({ pagination: { currentPage: 3 }, reviews: reviews(20) }), 4],
  ['a full one without any number', answer({ pagination: {}, reviews: reviews(20) }), 2],
  ['one that is not full', answer({ pagination: { currentPage: 3 }, reviews: reviews(19) }), undefined],
  ['one without pagination', answer({ reviews: reviews(20) }), undefined],
  ['an empty answer', {} as PropertyReviewsResponse, undefined],
])('after %s', (_page, last, next) => {
  expect(getNextReviewsPage(last, 20)).toBe(next);
});
