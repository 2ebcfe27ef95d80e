/*
 * Shows the hotel's fee text in a coloured box, or nothing when there is no text to show.
 */
import { StyleSheet, View } from 'react-native';

import { removeEditingCharacters } from '@/components/richText/plainText';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { RoomsAndRatesIds } from '../../shared/RoomsAndRatesIds';

interface PropertyFeeBannerProps {
  /** Whatever the service has sent. */
  message: unknown;
  testID?: string;
}

/** What the hotel charges besides the price of a room. */
export function PropertyFeeBanner({ message, testID = RoomsAndRatesIds.propertyFeeBanner }: PropertyFeeBannerProps) {
  // The message is unknown, so anything but a string becomes an empty text instead of reaching the
  // cleaning function.
  const text = typeof message === 'string' ? removeEditingCharacters(message) : '';
  // Checked after the cleaning, so a message that has nothing left by then draws no empty box.
  if (!text) return null;
  return (
    <View accessibilityLabel={text} accessibilityRole="text" accessible style={styles.banner} testID={testID}>
      <ZANDText style={styles.text}>{text}</ZANDText>
    </View>
  );
}

/**
 * Taken out of the theme at module level, because the styles below read these values as soon as
 * the module loads.
 */
const { brand, color, cornerRadius, spacing, typography } = theme;

const styles = StyleSheet.create({
  banner: {
    backgroundColor: brand.zan.brand4,
    borderRadius: cornerRadius.md,
    paddingHorizontal: spacing.base,
    paddingVertical: spacing.md,
  },
  text: { color: color.foreground.default.primaryInverted, fontSize: typography.fontSizes.base, lineHeight: 22 },
});
