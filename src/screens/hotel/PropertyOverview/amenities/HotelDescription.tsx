import type { Ref } from 'react';
import { StyleSheet, View, type Text } from 'react-native';

import { removeEditingCharacters } from '@/components/richText/plainText';
import { theme } from '@/components/theme/theme';
import { ZANDReadMore } from '@/components/ZANDReadMore/ZANDReadMore';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { HotelAmenitiesIds } from '../../shared/awardBadges/HotelAmenitiesIds';

interface HotelDescriptionProps {
  propertySubtitle: string;
  onReadMorePress: () => void;
  readMoreRef?: Ref<Text>;
}

/** The first lines of the hotel's story. */
export function HotelDescription({ propertySubtitle, onReadMorePress, readMoreRef }: HotelDescriptionProps) {
  const { t } = useLocale();
  const readMore = (
    <ZANDText
      accessibilityLabel={t('common.readMore')}
      accessibilityRole="link"
      key="readMore"
      onPress={onReadMorePress}
      style={styles.readMore}
      testID={HotelAmenitiesIds.readMoreButton}
    >
      {t('common.readMore')}
    </ZANDText>
  );
  return (
    <View testID={HotelAmenitiesIds.descriptionContainer}>
      <ZANDReadMore
        accessibilityRole={undefined} // only its end is a link
        numberOfLines={2}
        readMoreComponent={readMore}
        readMoreRef={readMoreRef}
        style={styles.text}
        testID={HotelAmenitiesIds.descriptionText}
      >
        {removeEditingCharacters(propertySubtitle)}
      </ZANDReadMore>
    </View>
  );
}

const { color, typography } = theme;

const styles = StyleSheet.create({
  text: {
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.md,
    lineHeight: typography.fontSizes.base,
  },
  readMore: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.brand.primary,
    fontSize: typography.fontSizes.md,
  },
});
