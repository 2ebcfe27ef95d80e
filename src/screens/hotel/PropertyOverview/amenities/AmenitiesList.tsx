import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import type { HotelAmenity } from '@/store/types/selection';

import { HotelAmenitiesIds } from '../../shared/awardBadges/HotelAmenitiesIds';
import { AmenitiesCell } from './AmenitiesCell';

/** Two in a row. */
export const AmenitiesList = ({ amenities }: { amenities: readonly HotelAmenity[] }) => (
  <View style={styles.list} testID={HotelAmenitiesIds.amenitiesList}>
    {amenities.map((amenity, index) => (
      <AmenitiesCell amenity={amenity} index={index} key={amenity.nameEn} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { columnGap: theme.spacing.base, flexDirection: 'row', flexWrap: 'wrap', rowGap: theme.spacing.md },
});
