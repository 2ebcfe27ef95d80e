/*
 * Turns a card's details into the single label that its button carries. `getCardLabel` puts the
 * parts in the order in which they are heard and leaves price and total to `sayPrice` and
 * `sayTotal`; `getStayLabel` keeps to badge and name.
 */
import { getPriceDisplayTypeTranslation } from '@/booking/rates/priceDisplay';
import { getCurrencySymbol } from '@/content/money/formatCurrency';
import { separateCents } from '@/content/money/separateCents';
import type { Translate } from '@/content/useLocale';

import type { CardPrice, StayTotal } from './cardPrice';
import { getMoneyBesidePoints } from './cardTexts';
import type { CardDetails } from './usePropertyCard';

/** A price in one sentence, for those who listen. */
function sayPrice(price: CardPrice, t: Translate): string {
  // There is no default case: with strict null checks, a new kind of price without a sentence here
  // fails to compile.
  switch (price.kind) {
    case 'loading':
      return t('common.loading');
    case 'failed':
      return t('book.search.pricesNotLoaded');
    case 'unavailable':
      return t('book.search.noAvailability');
    case 'points':
      return `${price.points} ${t('book.search.points')}`;
    case 'pointsAndCash':
      return `${price.points} ${t('book.search.points')} + ${getMoneyBesidePoints(price)}`;
    case 'twoAwards':
      return [
        `${price.freePoints} ${t('book.search.points')} ${t('book.search.freeNight')}`,
        `${price.points} ${t('book.search.points')} ${t('book.search.discountedNight')} + ${getMoneyBesidePoints(price)}`,
      ].join(', ');
    case 'cash': {
      const { currencyCode, amount, priceDisplayType } = price;
      const { totalDecimalFormatting, cents } = separateCents(amount);
      // The locale is fixed, so the symbol doesn't vary with the guest's language. 89.99 in EUR
      // becomes "€89.99 EUR", whereas `PriceRow` shows a sign for US dollars only.
      const money = `${getCurrencySymbol({ currencyCode, locale: 'en-US' })}${totalDecimalFormatting}.${cents} ${currencyCode}`;
      const caption = getPriceDisplayTypeTranslation(priceDisplayType, t);
      return `${t('common.from')} ${money}/${t('common.night')} ${caption}`;
    }
  }
}

/**
 * Empty `points` means a stay paid in money alone.
 */
const sayTotal = ({ money, points }: StayTotal, t: Translate): string =>
  points ? t('common.totalPointsAndCash', { points, cash: money }) : `${t('common.total')} ${money}`;

/** Everything that the card shows, in one sentence. */
export function getCardLabel(details: CardDetails, t: Translate): string {
  const { badge, name, distance, location, isWithoutRewards, rating, rateTag, price, total } = details;
  // Parts that don't apply are '', null, undefined, false or, for an unrated hotel, 0. The filter
  // drops them all, so that no empty pauses are left between commas.
  return [
    badge,
    name,
    distance,
    location,
    isWithoutRewards && t('book.search.noRewardsAvailable'),
    rating && `${rating} ${t('book.reviews.accessibility.overallRating', { rating })}`,
    rateTag,
    price && sayPrice(price, t),
    total && sayTotal(total, t),
  ]
    .filter(Boolean)
    .join(', ');
}

/** A stay says the rest itself. */
export const getStayLabel = ({ badge, name }: CardDetails): string => [badge, name].filter(Boolean).join(', ');
