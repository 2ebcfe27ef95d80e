import { getBestPointsRates } from '@/booking/rates/pointsRates';
import { getPriceDisplayType, type PriceDisplayType } from '@/booking/rates/priceDisplay';
import { isBookableAvailability } from '@/booking/search/availability';
import { formatBookingCurrency } from '@/content/money/formatBookingCurrency';
import { formatPointsString } from '@/content/money/formatPointsString';
import type { SummaryRoomRate } from '@/services/availability/types';

import type { CardHotel } from './types';

interface Money {
  amount: number;
  currencyCode: string;
  priceDisplayType: PriceDisplayType;
}

/** What a night costs, or why that isn't known. */
export type CardPrice =
  | { kind: 'loading' | 'failed' | 'unavailable' }
  | ({ kind: 'cash' } & Money)
  | { kind: 'points'; points: string }
  | ({ kind: 'pointsAndCash'; points: string } & Money)
  /** Points alone, or fewer points and money. */
  | ({ kind: 'twoAwards'; freePoints: string; points: string } & Money);

const toMoney = (rate: SummaryRoomRate): Money => ({
  amount: rate.averageAmountToDisplay,
  currencyCode: rate.currencyCode,
  priceDisplayType: getPriceDisplayType(rate),
});

function getPointsPrice(rates: SummaryRoomRate[], language: string): CardPrice | undefined {
  const { nivaro, tessaro } = getBestPointsRates(rates);
  const format = (rate: SummaryRoomRate) => formatPointsString(language, rate.redemptionQuantity ?? '');
  if (nivaro && tessaro) {
    return { kind: 'twoAwards', freePoints: format(nivaro), points: format(tessaro), ...toMoney(tessaro) };
  }
  if (tessaro) return { kind: 'pointsAndCash', points: format(tessaro), ...toMoney(tessaro) };
  return nivaro && { kind: 'points', points: format(nivaro) };
}

interface Options {
  isWithPoints: boolean;
  /** The prices of some hotels are still on their way. */
  isRateLoading: boolean;
  language: string;
}

/** Nothing for a search with points and a hotel that takes none. */
export function getCardPrice(
  hotel: CardHotel,
  { isWithPoints, isRateLoading, language }: Options,
): CardPrice | undefined {
  const { availabilityStatus, roomRates, allRoomRates = [] } = hotel;
  // The first hotels have their prices before the others.
  if (isRateLoading && availabilityStatus === undefined) return { kind: 'loading' };
  if (hotel.pricesFailed) return { kind: 'failed' };
  const pointsPrice = isWithPoints ? getPointsPrice(allRoomRates, language) : undefined;
  if (isWithPoints && !pointsPrice) return undefined;
  if (!isBookableAvailability(availabilityStatus)) return { kind: 'unavailable' };
  if (pointsPrice) return pointsPrice;
  return roomRates?.averageAmountToDisplay ? { kind: 'cash', ...toMoney(roomRates) } : { kind: 'unavailable' };
}

export interface StayTotal {
  /** As "$1,234.50 USD". */
  money: string;
  /** Of a stay that is paid in points and money. */
  points: string;
}

const hasTotal = new Set<PriceDisplayType>(['TPD', 'CMA']);

/** What the whole stay costs, where the law asks for it. */
export function getStayTotal(hotel: CardHotel, { isWithPoints, language }: Options): StayTotal | undefined {
  const { freeStay, availabilityStatus, allRoomRates, roomRates } = hotel;
  const rate = isWithPoints ? getBestPointsRates(allRoomRates).tessaro : roomRates;
  if (!rate || freeStay || !isBookableAvailability(availabilityStatus)) return undefined;
  const { averageAmountToDisplay, totalAmountToDisplay, currencyCode, totalRedemptionQuantity } = rate;
  if (!hasTotal.has(getPriceDisplayType(rate)) || !averageAmountToDisplay || !(totalAmountToDisplay > 0))
    return undefined;
  return {
    money: formatBookingCurrency(totalAmountToDisplay, currencyCode),
    points: isWithPoints && totalRedemptionQuantity ? formatPointsString(language, totalRedemptionQuantity) : '',
  };
}
