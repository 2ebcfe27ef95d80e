/*
 * Finds the offer that a link means and turns it into the content of the detail screen. Only
 * visible deals are searched, first by name and then by promotion code, and the first match in
 * list order wins.
 */
import type { DealsContent } from '@/content/types';
import type { OfferDetailContent } from '@/navigation/offerParams';
import { buildOfferDetailContentParams, listVisibleDeals } from '@/screens/offers/shared/offersDeals';

const normalize = (text: string | null | undefined): string => text?.trim().toLowerCase() ?? '';

/**
 * 'Summer Sale & More' becomes 'summer-sale-and-more'. Text without a Latin letter, a digit or an
 * ampersand becomes empty.
 */
const normalizeSlug = (text: string | null | undefined): string =>
  normalize(text)
    .replaceAll('&', 'and')
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

/** Links name an offer by its product, by its promotion code or by its title, and else by the code that they carry. */
export function findDealByDeepLinkId(
  content: DealsContent | undefined,
  dealId: string,
  promoCode?: string,
): OfferDetailContent | undefined {
  const [id, slug, code] = [normalize(dealId), normalizeSlug(dealId), normalize(promoCode)];
  // A blank id ends the search even when a code was given.
  if (!id) return undefined;
  const deals = listVisibleDeals(content);
  // Without the check for an empty slug, an id such as '!' would match a deal that has no title.
  const isNamed = ({ deal: { productName, title, dealPath } }: (typeof deals)[number]) =>
    [productName, dealPath?.kestropromocode].some((name) => normalize(name) === id) ||
    (slug !== '' && normalizeSlug(title) === slug);
  // Likewise, an empty code would match each deal without one.
  const hasCode = ({ deal }: (typeof deals)[number]) =>
    code !== '' && normalize(deal.dealPath?.kestropromocode) === code;
  // Two passes, so a name further down the list beats a code that matches earlier.
  const found = deals.find(isNamed) ?? deals.find(hasCode);
  if (!found) return undefined;
  const { deal, offerId, offerType } = found;
  return buildOfferDetailContentParams(deal, {
    offerId,
    offerType,
    listCardTitle: deal.title?.trim() ?? '',
    disableProgressBar: deal.dealPath?.disableProgressBar,
  });
}
