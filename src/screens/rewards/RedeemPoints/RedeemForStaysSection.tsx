/*
 * Shows a heading and a paragraph in the current language, without props or state of its own.
 */
import { StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { RedeemPointsIds } from './RedeemPointsIds';

/** Leads over to the two ways to pay for nights. */
export function RedeemForStaysSection() {
  const { t } = useLocale();
  return (
    <View style={styles.section} testID={RedeemPointsIds.redeemForStaysSection}>
      <ZANDText accessibilityRole="header" style={styles.title} testID={RedeemPointsIds.redeemForStaysTitle}>
        {t('redeemPoints.redeemForStays.heading')}
      </ZANDText>
      <ZANDText style={styles.description} testID={RedeemPointsIds.redeemForStaysDescription}>
        {t('redeemPoints.redeemForStays.body')}
      </ZANDText>
    </View>
  );
}

/**
 * Read once, when the module loads, and the styles below are built from these values.
 */
const { color, spacing, typography } = theme;

/**
 * In section, formColumn is spread first, so that the gap and padding set here win. In
 * description, the typography comes after the colour and would win if it ever held one.
 */
const styles = StyleSheet.create({
  section: { ...formColumn, gap: spacing.sm, paddingHorizontal: spacing.base, paddingVertical: spacing['2xl'] },
  title: {
    ...typography.text.display,
    color: color.foreground.default.primary,
  },
  description: { color: color.foreground.default.secondary, ...typography.text.body },
});
