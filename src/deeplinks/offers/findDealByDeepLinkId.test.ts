/*
 * Checks which offer a link finds by product, code or title, and what happens with blank or
 * unknown names. The offer ids show the place: 'deal-1-0-special-offer' is the first deal of the
 * second group.
 */
import type { Deal, DealsContent } from '@/content/types';

import { findDealByDeepLinkId } from './findDealByDeepLinkId';

const makeDeal = (title: string, productName: string, kestropromocode: string, dealsShow = 'yes') =>
  ({ title, productName, dealsShow, dealstype: 'special-offer', dealPath: { kestropromocode } }) as Deal;

const content = {
  data: {
    orderdealList: {
      items: [
        { deals: [makeDeal('Hidden', 'SUMMER', 'SUN', 'no')] },
        { deals: [makeDeal('Summer Sale & More', 'Summer', 'SUN'), makeDeal('Late', 'Summer', 'LATE')] },
      ],
    },
  },
} as unknown as DealsContent;

test.each([
  [' summer ', undefined, 'deal-1-0-special-offer'],
  ['late', undefined, 'deal-1-1-special-offer'],
  ['summer-sale-and-more', undefined, 'deal-1-0-special-offer'],
  ['gone', 'late', 'deal-1-1-special-offer'],
  ['late', 'SUN', 'deal-1-1-special-offer'],
  ['gone', 'gone', undefined],
  ['&', undefined, undefined],
  ['  ', 'LATE', undefined],
])('a link that names %j, with the code %j, finds %j', (id, code, offerId) => {
  expect(findDealByDeepLinkId(content, id, code)?.offerId).toBe(offerId);
});
