/*
 * A text link that reports presses to its owner and opens nothing itself. It has no label of its
 * own, so screen readers use the translated text.
 */
import { Pressable, StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { PropertyCardIds } from './PropertyCardIds';

export function PriceCalendarLink({ onPress }: { onPress: () => void }) {
  const { t } = useLocale();
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={theme.spacing.sm}
      onPress={onPress}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      testID={PropertyCardIds.propertyCardPriceCalendarLink}
    >
      <ZANDText style={styles.text}>{t('book.searchResults.priceCalendar')}</ZANDText>
    </Pressable>
  );
}

const { color, spacing, typography } = theme;

/**
 * The text is low, so the vertical padding here and the hitSlop on the Pressable both enlarge the
 * area that reacts to a touch; only the padding takes up room in the layout.
 */
const styles = StyleSheet.create({
  link: { paddingVertical: spacing.xs },
  pressed: { opacity: 0.7 },
  text: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.brand.highlight,
    fontSize: typography.fontSizes.md,
    lineHeight: spacing.base,
  },
});
