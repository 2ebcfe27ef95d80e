import { StyleSheet, View } from 'react-native';

import { convertPropertyToMultiPropertySearchResponse } from '@/booking/favourites/convertPropertyToMultiPropertySearchResponse';
import { PropertyCard } from '@/components/PropertyCard/PropertyCard';
import { useReportCarousel } from '@/components/PropertyCard/useReportCarousel';
import { theme } from '@/components/theme/theme';
import { useBrandIconUrl } from '@/content/appConfig/useBrandIconUrl';
import type { PropertySearchResult } from '@/services/search/types';

import type { useWishlistScreen } from './useWishlistScreen';
import { WishlistIds } from './WishlistIds';

export interface WishlistCardProps extends Pick<
  ReturnType<typeof useWishlistScreen>,
  'unfavoritedIds' | 'isFavoriteHotelPending' | 'handlePropertyPress' | 'handleSharePress' | 'handleWishlistPress'
> {
  record: PropertySearchResult;
}

/** A favourite hotel without its price. It pales when its heart is taken away. */
export function WishlistCard({ record, unfavoritedIds, isFavoriteHotelPending, ...actions }: WishlistCardProps) {
  const hotel = convertPropertyToMultiPropertySearchResponse(record);
  const isUnfavorited = unfavoritedIds.has(hotel.hotelId);
  return (
    <View style={[styles.cell, isUnfavorited && styles.pale]} testID={WishlistIds.propertyCard}>
      <PropertyCard
        brandIconUrl={useBrandIconUrl(hotel.brand)}
        hideAvailability
        hideLocation={false}
        isFavorite={!isUnfavorited}
        onCarouselIndexChange={useReportCarousel(hotel.hotelName)}
        onPress={actions.handlePropertyPress}
        onSharePress={actions.handleSharePress}
        onWishlistPress={actions.handleWishlistPress}
        property={hotel}
        shareEnabled
        wishlistDisabled={isFavoriteHotelPending(hotel.hotelId)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ cell: { paddingVertical: theme.spacing.sm }, pale: { opacity: 0.5 } });
