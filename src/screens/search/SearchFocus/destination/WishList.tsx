/*
 * Offers the guest's favourite hotels as destinations, under a title of their own. useWishList
 * gets the limit and supplies the hotels; a press turns the hotel into a place prediction and
 * hands it to the same callback that typed places use. Without hotels nothing is drawn, not even
 * the title.
 */
import { StyleSheet, View } from 'react-native';

import { useWishList } from '@/booking/favourites/useWishList';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import type { PlacePrediction } from '@/services/places/types';

import { Row } from './Row';
import { SectionTitle } from './SectionTitle';
import type { SelectDestination } from './types';

/** Each hotel costs a request of its own. */
const HOTEL_LIMIT = 5;

/**
 * Hotel 12 becomes the place_id property_12, so the prefix tells it from a place that was looked
 * up. Only the name is known here, hence the empty secondary text.
 */
const toPrediction = (id: string, name: string): PlacePrediction => ({
  description: name,
  place_id: `property_${id}`,
  structured_formatting: { main_text: name, secondary_text: '' },
  types: ['wishlist_property', 'lodging'],
});

export function WishList({ onSelectDestination }: { onSelectDestination: SelectDestination }) {
  const { t } = useLocale();
  const { wishlistPropertiesSimple: hotels } = useWishList(HOTEL_LIMIT);
  if (hotels.length === 0) return null;
  return (
    <View>
      <SectionTitle icon="heart">{t('book.search.wishlistLabel')}</SectionTitle>
      {hotels.map(({ id, name }, index) => (
        <Row key={`${id} ${index}`} onPress={() => onSelectDestination(toPrediction(id, name))}>
          <ZANDText style={styles.hotel}>{name}</ZANDText>
        </Row>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  hotel: { color: theme.color.foreground.default.primary, fontSize: theme.typography.fontSizes.base },
});
