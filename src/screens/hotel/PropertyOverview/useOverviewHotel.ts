import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useHotelRecord } from '@/booking/property/useHotelRecord';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';
import { useAppSelector } from '@/store/hooks';
import { selectSelectedProperty } from '@/store/slices/bookingSlice';
import type { SelectedProperty } from '@/store/types/selection';

const nothing: SelectedProperty = { hotelCode: '' };

/** Links may name a hotel in any way: what can't be a hotel's code is none. */
function useLinkedCode(): string | undefined {
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.PropertyOverview>>();
  const code = (params?.hotelId || params?.propertyId)?.trim();
  return code && (/^[a-z\d]+$/i.test(code) ? code : '');
}

/**
 * The hotel of this page: the one that its route names, else the one that was selected when it opened. It stays the
 * page's own while a screen above selects another. The record that its card has stored is there at once.
 */
export function useOverviewHotel({ isQuiet }: { isQuiet: boolean }) {
  const linkedCode = useLinkedCode();
  const selected = useAppSelector(selectSelectedProperty);
  const choose = (): SelectedProperty =>
    linkedCode === undefined || selected?.hotelCode === linkedCode ? (selected ?? nothing) : { hotelCode: linkedCode };
  const [opened, setOpened] = useState(choose);
  const isReplaced =
    linkedCode === undefined ? !opened.hotelCode && selected?.hotelCode : opened.hotelCode !== linkedCode;
  if (isReplaced) setOpened(choose);

  const { hotel: found, isUnknown, refetch, ...request } = useHotelRecord(isQuiet ? '' : opened.hotelCode);
  const isLoading = isQuiet || request.isLoading;
  const foundCode = found?.propertyId || opened.hotelCode;
  const hotelName = found?.hotelName || opened.hotelName || '';
  return {
    /** What the screens behind this one need of it; only a code until anything is known. */
    hotel:
      opened.hotelName || !found ? opened : { ...found, hotelCode: foundCode, hotelId: found.hotelId || foundCode },
    hotelName,
    /** The search index's full record, once it has come. */
    record: found,
    view: chooseView({ isKnown: hotelName !== '', isLoading, isMissing: isUnknown || !opened.hotelCode }),
    isLoading,
    retry: () => void refetch(),
  };
}

/** A device without a network is neither told of a hotel nor that there is none. */
function chooseView({ isKnown, isLoading, isMissing }: Record<'isKnown' | 'isLoading' | 'isMissing', boolean>) {
  if (isKnown) return 'filled';
  if (isLoading) return 'loading';
  return isMissing ? 'missing' : 'failed';
}
