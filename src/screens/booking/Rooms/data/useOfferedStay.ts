/*
 * Puts together the search that the rooms on screen answer: the guest's choices, the dates, the
 * hotel and the special rate in effect. It follows the store on each render, except for the two
 * link codes, which are held from the first one.
 */
import { useState } from 'react';

import { useSearchChoices } from '@/booking/criteria/useSearchCriteria';
import { getEffectivePropertySpecialRate } from '@/booking/rates/effectiveStay';
import { useAppSelector, useAppStore } from '@/store/hooks';
import {
  selectEndDate,
  selectPropertyDates,
  selectSelectedProperty,
  selectStartDate,
} from '@/store/slices/bookingSlice';
import { selectTrackingParams } from '@/store/slices/deeplinkSlice';
import type { OfferedStay } from '@/store/types/selection';

/** What the rooms on the screen are asked for. A link that opens something above them changes none of their prices. */
export function useOfferedStay(): OfferedStay {
  const store = useAppStore();
  // The initializer runs once, at mount, and reads the store without subscribing, so later
  // tracking parameters don't reach this screen.
  const [{ corpCode, groupCode }] = useState(() => selectTrackingParams(store.getState()));
  const search = {
    ...useSearchChoices(),
    startDate: useAppSelector(selectStartDate),
    endDate: useAppSelector(selectEndDate),
  };
  // The effective special rate is spread after the search, so its fields win over choices of the
  // same name.
  return {
    ...search,
    ...getEffectivePropertySpecialRate({ ...search, propertyDates: useAppSelector(selectPropertyDates) }),
    selectedProperty: useAppSelector(selectSelectedProperty),
    corpCode,
    groupCode,
  };
}
