/*
 * Draws the saved card as a small raised block with a title and the line that names its last
 * digits. The digits are put into the translated sentence, so each language can place them where
 * it needs them. Whether there is a card to show is decided by the caller.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { PaymentMethodsInfoIds } from './PaymentMethodsInfoIds';

export function SavedCardBlock({ lastDigits }: { lastDigits: string }) {
  const { t } = useLocale();
  return (
    <View style={styles.card} testID={PaymentMethodsInfoIds.savedCardContainer}>
      <ZANDText style={styles.title}>{t('paymentMethodsInfo.creditCard')}</ZANDText>
      <ZANDText style={styles.digits}>{t('paymentMethodsInfo.endingIn', { lastDigits })}</ZANDText>
    </View>
  );
}

const { color, cornerRadius, shadows, spacing, typography } = theme;

/**
 * The title's size comes after the spread font, so it holds whatever size the font brings along.
 */
const styles = StyleSheet.create({
  card: {
    ...shadows.sm,
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    gap: spacing.xs,
    padding: spacing.base,
  },
  title: {
    ...typography.fonts.bold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.lg,
  },
  digits: { color: color.foreground.default.secondary, ...typography.text.body },
});
