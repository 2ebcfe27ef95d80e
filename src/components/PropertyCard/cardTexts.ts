import { readNumber } from '@/booking/rates/readNumber';
import type { Translate } from '@/content/useLocale';

import type { CardHotel } from './types';

/** "Orlando, Florida, US"; abroad "San Mirela, Tavora". */
export function getLocation({ city, state, country, countryCode }: CardHotel): string {
  if (!city) return '';
  const parts = countryCode === 'US' || countryCode === 'CA' ? [city, state, countryCode] : [city, country];
  return parts.filter(Boolean).join(', ');
}

/** "3.2 miles away". */
export function getDistance({ distance }: CardHotel, isInMiles: boolean, t: Translate): string {
  if (!distance) return '';
  const unit = t(isInMiles ? 'common.miles' : 'common.km');
  return `${distance} ${unit.toLowerCase()} ${t('common.away').toLowerCase()}`;
}

/** 0 for a hotel that nobody has rated. */
export const getRating = ({ rating }: CardHotel): number => readNumber(rating ?? 0) ?? 0;

/** The money of a price in points and money, such as "$45.5 USD". */
export const getMoneyBesidePoints = ({ amount, currencyCode }: { amount: number; currencyCode: string }): string =>
  `${currencyCode === 'USD' ? '$' : ''}${amount} ${currencyCode}`;
