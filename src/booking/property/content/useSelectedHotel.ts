import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectSelectedProperty } from '@/store/slices/bookingSlice';

import { getBrandData } from '../getBrandData';

/** The codes by which everything about the chosen hotel is asked for. Empty while there is none. */
export function useSelectedHotel() {
  const { hotelCode = '', brand = '', brandTier = '' } = useAppSelector(selectSelectedProperty) ?? {};
  return { hotelCode, brandCode: getBrandData(brand, brandTier), language: useAppSelector(selectLanguage) };
}
