import { createContext, type RefObject } from 'react';
import type { View } from 'react-native';

import type { Translate } from '@/content/useLocale';

import type { DateAvailabilityMap } from './dateAvailability';

interface Prices {
  availability: DateAvailabilityMap;
  currencyCode: string;
  /** "yyyy-MM-dd". */
  today: string;
  t: Translate;
  /** The day drawn as check-in. */
  checkInRef?: RefObject<View | null>;
}

/**
 * What the days of the pricing calendar have in common: only new prices draw all of them again. With hooks of their own
 * hundreds of days would listen to the store and the cache.
 */
export const PricesContext = createContext<Prices>({ availability: {}, currencyCode: '', today: '', t: (key) => key });
