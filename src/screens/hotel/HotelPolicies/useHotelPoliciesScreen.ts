import { useSelectedPropertyContent } from '@/booking/property/content/useGetPropertyContent';
import { useHotelRecord } from '@/booking/property/useHotelRecord';
import { asFilledText } from '@/content/records';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectSelectedProperty } from '@/store/slices/bookingSlice';

import { readHotelPolicies } from './readHotelPolicies';

/** The house rules of the chosen hotel. Editors may call them otherwise than the app does. */
export function useHotelPoliciesScreen() {
  const { t } = useLocale();
  const { hotel, isLoading, isError, refetch } = useHotelRecord(
    useAppSelector(selectSelectedProperty)?.hotelCode ?? '',
  );
  const labels = useSelectedPropertyContent().data?.labels;
  const getLabel = (name: string) =>
    asFilledText(labels?.[name]) ?? t(`book.propertyOverview.hotelPolicies.${name}Label`);
  return {
    hotelPoliciesData: readHotelPolicies(hotel?.hotelPolicies, t),
    hotelPoliciesLabels: {
      checkIn: getLabel('checkIn'),
      checkOut: getLabel('checkOut'),
      childrenStayPolicy: getLabel('childrenStayPolicy'),
      petPolicy: getLabel('petPolicy'),
      smokePolicy: getLabel('smokePolicy'),
      generalInformation: getLabel('generalInformation'),
    },
    isLoading,
    hasFailed: isError && !hotel,
    retry: refetch,
  };
}
