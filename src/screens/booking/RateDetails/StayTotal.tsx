import { StyleSheet, View } from 'react-native';

import { useAuthState } from '@/auth/useAuthState';
import type { PricingSummaryModel } from '@/booking/pricing/usePricingSummary';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { PricingSummaryRow } from '@/components/PricingSummary/PricingSummaryRow';
import { PricingSummaryTotalValue } from '@/components/PricingSummary/PricingSummaryTotalValue';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

interface StayTotalProps {
  summary: PricingSummaryModel;
  /** Points that the stay earns. */
  qualifiedPoints?: number;
}

/** What the whole stay costs. Who hasn't joined yet reads what it would earn. */
export function StayTotal({ summary, qualifiedPoints }: StayTotalProps) {
  const { t } = useLocale();
  const { isAuthenticated } = useAuthState();
  return (
    <View style={styles.total}>
      <PricingSummaryRow
        isHighlighted
        label={t('book.roomsAndRates.totalForStay')}
        renderValue={
          <PricingSummaryTotalValue
            formattedValue={summary.totalForStayFormatted}
            isPointsAndCash={summary.isPointsAndCash}
            isPointsOnly={summary.isPointsOnly}
            pointsFormatted={summary.pointsTotalFormatted}
            variant="big"
          />
        }
      />
      {!isAuthenticated && Boolean(qualifiedPoints) && (
        <View style={styles.earnings}>
          <ZANDIcons aria-hidden height={12} icon="earnIcon" width={12} />
          <ZANDText style={styles.earningsText}>
            {t('book.roomsAndRates.earnPoints', { points: String(qualifiedPoints) })}
          </ZANDText>
        </View>
      )}
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  total: { gap: spacing.sm },
  earnings: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
  earningsText: {
    color: color.foreground.default.secondary,
    flexShrink: 1,
    fontSize: typography.fontSizes.md,
    lineHeight: spacing.base,
  },
});
