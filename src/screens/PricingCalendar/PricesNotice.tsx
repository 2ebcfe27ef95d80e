/*
 * Puts an error text and a retry link side by side in one row above the calendar. It keeps no
 * state: the caller decides when the row is shown and what the retry does.
 */
import { StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';

/** Days without a price may well be free: says so and offers another try. */
export function PricesNotice({ onRetry }: { onRetry: () => void }) {
  const { t } = useLocale();
  return (
    <View role="alert" style={styles.notice}>
      <ZANDText style={styles.text}>{t('book.pricingCalendar.pricesFailed')}</ZANDText>
      <ZANDTextLink label={t('common.retry')} onPress={onRetry} />
    </View>
  );
}

const { color, spacing, typography } = theme;

/**
 * formColumn is spread first, so the row's own values win where both set the same property. The
 * text's flex lets a long translation wrap instead of pushing the link out.
 */
const styles = StyleSheet.create({
  notice: {
    ...formColumn,
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.md,
    justifyContent: 'space-between',
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
  },
  text: { color: color.foreground.system.error, flex: 1, fontSize: typography.fontSizes.md },
});
