import { removeEditingCharacters } from '@/components/richText/plainText';
import type { Translate } from '@/content/useLocale';
import type { HotelPolicies } from '@/services/search/types';

/** Empty for a rule that the hotel hasn't told: a guest would take a guess for a promise. */
export function readHotelPolicies(policies: Partial<HotelPolicies> | null | undefined, t: Translate) {
  const { childStayFree, childMaxAge, smokeFreePolicy } = policies ?? {};
  const read = (name: keyof HotelPolicies) => removeEditingCharacters(policies?.[name] ?? '');

  const isFreeForChildren = childStayFree === 'true' && Boolean(childMaxAge?.trim());
  const smoking = smokeFreePolicy === 'Y' ? 'nonSmokingDesc' : 'smokingAllowedDesc';
  return {
    checkInTime: read('checkInTime'),
    checkOutTime: read('checkOutTime'),
    childrenStayFreePolicy: isFreeForChildren
      ? t('book.propertyOverview.hotelPolicies.childrenStayFreeDesc', { maxAge: read('childMaxAge') })
      : '',
    petPolicy: read('petpolicy'),
    smokeFreePolicy: smokeFreePolicy?.trim() ? t(`book.propertyOverview.hotelPolicies.${smoking}`) : '',
    generalInformation: read('hotelAlertsMessage'),
    cancellationPolicy: read('cancellationPolicy'),
  };
}
