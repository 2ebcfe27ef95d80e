import { getBestPointsRates } from '@/booking/rates/pointsRates';
import { isBookableAvailability } from '@/booking/search/availability';
import type { SearchResultProperty } from '@/booking/search/types';
import { getMoneyBesidePoints } from '@/components/PropertyCard/cardTexts';
import { capitalizeFirstLetter } from '@/components/richText/plainText';
import { getCurrencySymbol } from '@/content/money/formatCurrency';
import { formatPointsString } from '@/content/money/formatPointsString';
import { separateCents } from '@/content/money/separateCents';
import type { Translate } from '@/content/useLocale';

export interface PinLabel {
  text: string;
  /** Set smaller behind it. */
  smallText?: string;
  /** For those who listen. */
  spoken: string;
}

type PricedHotel = Pick<SearchResultProperty, 'availabilityStatus' | 'pricesFailed' | 'roomRates' | 'allRoomRates'>;

interface Options {
  isWithPoints: boolean;
  /** The prices of some hotels are still on their way. */
  isRateLoading: boolean;
  language: string;
  t: Translate;
}

const NO_PRICE = '--';

function labelCash({ roomRates }: PricedHotel, t: Translate): PinLabel {
  const { averageAmountToDisplay: amount = 0, currencyCode = '' } = roomRates ?? {};
  const dollar = currencyCode === 'USD' ? '$' : '';
  if (!(amount > 0)) return { text: dollar + NO_PRICE, spoken: t('book.search.noAvailability') };
  const { totalDecimalFormatting: whole, cents } = separateCents(amount);
  const symbol = getCurrencySymbol({ currencyCode, locale: 'en-US' });
  return { text: dollar + whole, smallText: cents, spoken: `${t('book.search.price')} ${symbol}${whole}.${cents}` };
}

/** The same points as on the hotel's card. Money that belongs to them is named: points alone wouldn't pay for the room. */
function labelPoints({ allRoomRates }: PricedHotel, { language, t }: Options): PinLabel | null {
  const { nivaro, tessaro } = getBestPointsRates(allRoomRates);
  const rate = nivaro ?? tessaro;
  if (!rate || !Number(rate.redemptionQuantity)) return null;
  const points = formatPointsString(language, rate.redemptionQuantity ?? 0);
  const { averageAmountToDisplay: amount, currencyCode } = rate;
  const money = nivaro ? '' : ` + ${getMoneyBesidePoints({ amount, currencyCode })}`;
  return {
    text: points,
    smallText: t('book.search.pointsAbrev') + money,
    spoken: `${points} ${t('book.search.points')}${money}`,
  };
}

/** What a hotel's pin says. Nothing for a hotel that takes no points when points are to pay. */
export function getPinLabel(hotel: PricedHotel, options: Options): PinLabel | null {
  const { isWithPoints, isRateLoading, t } = options;
  if (isRateLoading && hotel.availabilityStatus === undefined) return { text: '…', spoken: t('common.loading') };
  if (hotel.pricesFailed) return { text: NO_PRICE, spoken: t('book.search.pricesNotLoaded') };
  if (!isBookableAvailability(hotel.availabilityStatus)) {
    const text = capitalizeFirstLetter(t('book.search.noAvailability'));
    return { text, spoken: text };
  }
  return isWithPoints ? labelPoints(hotel, options) : labelCash(hotel, t);
}
