import type { Ref } from 'react';
import { StyleSheet, View, type Text } from 'react-native';

import { theme } from '@/components/theme/theme';
import type { BadgeImage } from '@/content/images/types';
import type { HotelAmenity } from '@/store/types/selection';

import { AwardBadges } from '../../shared/awardBadges/AwardBadges';
import { HotelAmenitiesIds } from '../../shared/awardBadges/HotelAmenitiesIds';
import { AmenitiesFooter } from './AmenitiesFooter';
import { AmenitiesList } from './AmenitiesList';
import { HotelDescription } from './HotelDescription';

interface HotelAmenitiesProps {
  /** The few that the page has room for. */
  amenities: readonly HotelAmenity[];
  /** The hotel's description; may hold markup. */
  propertySubtitle: string;
  badgeImages: readonly BadgeImage[];
  hotelName: string;
  onReadMorePress: () => void;
  readMoreRef?: Ref<Text>;
}

/** The hotel at a glance. */
export const HotelAmenities = ({
  amenities,
  propertySubtitle,
  badgeImages,
  hotelName,
  onReadMorePress,
  readMoreRef,
}: HotelAmenitiesProps) => (
  <View style={styles.card} testID={HotelAmenitiesIds.container}>
    {badgeImages.length > 0 && <AwardBadges badgeImages={badgeImages} />}
    {propertySubtitle !== '' && (
      <HotelDescription
        onReadMorePress={onReadMorePress}
        propertySubtitle={propertySubtitle}
        readMoreRef={readMoreRef}
      />
    )}
    <AmenitiesList amenities={amenities} />
    <AmenitiesFooter hotelName={hotelName} />
  </View>
);

const { color, cornerRadius, spacing } = theme;

const styles = StyleSheet.create({
  card: {
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    gap: spacing.xl,
    padding: spacing.base,
  },
});
