import { useGetSearchImages } from '@/booking/images/useGetSearchImages';
import { getBrandData } from '@/booking/property/getBrandData';
import { mergePropertiesWithSummaryRetrieve } from '@/booking/search/mergeProperties';
import type { SearchResultProperty } from '@/booking/search/types';
import { useGetMultiPropertySearch } from '@/booking/search/useGetMultiPropertySearch';
import { useGetSummaryRetrieve } from '@/booking/search/useGetSummaryRetrieve';
import { useSummaryRetrieveSearchCriteria } from '@/booking/search/useSummaryRetrieveSearchCriteria';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectBookWithPoints } from '@/store/slices/bookingSlice';

/** The local company's hotels in a town, with their prices and photos. */
export function useHotels(town: string): SearchResultProperty[] {
  const { properties } = useGetMultiPropertySearch(town);
  const codes = properties.map(({ hotelCode }) => hotelCode);
  const { data } = useGetSummaryRetrieve(useSummaryRetrieveSearchCriteria(codes));
  const brands = properties.map(({ brand, brandTier }) => getBrandData(brand, brandTier).toLowerCase());
  const images = useGetSearchImages(codes, useAppSelector(selectLanguage), brands);
  return mergePropertiesWithSummaryRetrieve(properties, data, useAppSelector(selectBookWithPoints)).map((property) => ({
    ...property,
    cardImages: images.galleries.get(property.hotelCode)?.images ?? [],
    cardHeadlineBadgeTitle: images.galleries.get(property.hotelCode)?.headlineBadgeTitle ?? null,
    isCardImagesLoading: images.isLoading,
  }));
}
