import { StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { BookingIds } from '../BookingIds';
import { ConfirmationIds } from '../ConfirmationIds';
import { ConfirmationCard } from './ConfirmationCard';
import { CorviaSummarySavingsLine } from './CorviaSummarySavingsLine';
import { ProspectCard } from './ProspectCard';
import { SubscriberCard } from './SubscriberCard';

/** Whom the card speaks to: a member without the subscription, one who has it, or one who has just booked with it. */
export type CorviaSummaryVariant = 'prospect' | 'subscriber' | 'confirmation';

export interface CorviaSummaryCardProps {
  variant: CorviaSummaryVariant;
  /** Amounts, points and dates come as they are to be read. Without an amount its line is left out. */
  savingsAmount?: string;
  upgradeDate?: string;
  bonusPoints?: string | number;
  subscriptionPrice?: string;
  qualifiedPointsFormatted?: string;
  /** The subscription was bought with this booking. */
  isCorvia?: boolean;
  testID?: string;
}

/** What the paid subscription means for the stay that is being booked. */
export function CorviaSummaryCard({
  variant,
  savingsAmount,
  isCorvia = false,
  testID,
  ...props
}: CorviaSummaryCardProps) {
  const isConfirmation = variant === 'confirmation';
  return (
    <View style={styles.card} testID={isConfirmation ? ConfirmationIds.corviaCard : BookingIds.corviaSummaryCard}>
      <CorviaSummaryHeader isCorvia={isCorvia} variant={variant} />
      {variant === 'prospect' && <ProspectCard {...props} />}
      {variant === 'subscriber' && <SubscriberCard {...props} />}
      {isConfirmation && <ConfirmationCard isCorvia={isCorvia} testID={testID} />}
      {savingsAmount ? <CorviaSummarySavingsLine savingsAmount={savingsAmount} variant={variant} /> : null}
    </View>
  );
}

function CorviaSummaryHeader({ variant, isCorvia }: { variant: CorviaSummaryVariant; isCorvia: boolean }) {
  const { t } = useLocale();
  const buyer = isCorvia ? 'corvia' : 'nonCorvia';
  return (
    <>
      <View accessibilityElementsHidden aria-hidden importantForAccessibility="no-hide-descendants" style={styles.logo}>
        <ZANDIcons height={50} icon="zrCorviaLogo" width={152} />
      </View>
      {variant === 'prospect' && (
        <ZANDText accessibilityRole="header" style={styles.title} testID={BookingIds.corviaSummaryCardTitle}>
          {t('book.booking.corviaSummaryCard.cardTitle')}
        </ZANDText>
      )}
      {variant === 'confirmation' && (
        <ZANDText accessibilityRole="header" style={[styles.title, styles.centered]}>
          {t(`book.search.confirmation.corviaCard.${buyer}.title`)}
        </ZANDText>
      )}
    </>
  );
}

const { color, cornerRadius, shadows, spacing, typography } = theme;

const styles = StyleSheet.create({
  card: {
    ...shadows.md,
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.lg,
    gap: spacing.base,
    padding: spacing.base,
    width: '100%',
  },
  logo: { alignItems: 'center' },
  title: {
    ...typography.text.headingTight,
    color: color.foreground.default.primary,
  },
  centered: { textAlign: 'center' },
});
