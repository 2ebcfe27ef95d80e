/*
 * Shows the hotel's name and address centered on a raised card, with the stay's dates beneath. The
 * dates arrive as finished text and are passed on as they are; nothing is parsed or formatted
 * here.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import type { StayDateRange } from '@/navigation/bookingParams';

import { OrderSummaryCardDateRange } from '../orderSummary/OrderSummaryCardDateRange';

/**
 * The range may be missing or hold just one of its dates. A missing date becomes an empty string,
 * and the date row is rendered all the same.
 */
interface ConfirmationCardProps {
  propertyName: string;
  propertyAddress: string;
  /** Written for the guest. */
  dateRange?: Partial<StayDateRange>;
}

/** Where the stay is, and when. */
export function ConfirmationCard({ propertyName, propertyAddress, dateRange = {} }: ConfirmationCardProps) {
  return (
    <View style={styles.card}>
      <ZANDText style={styles.name}>{propertyName}</ZANDText>
      <ZANDText style={styles.address}>{propertyAddress}</ZANDText>
      <OrderSummaryCardDateRange
        checkInDateFormatted={dateRange.checkInDate ?? ''}
        checkOutDateFormatted={dateRange.checkOutDate ?? ''}
      />
    </View>
  );
}

const { color, cornerRadius, shadows, spacing, typography } = theme;

/**
 * Spread first into both text styles, so that each can add to it. The const assertion keeps
 * 'center' a literal type, which a plain string would lose.
 */
const text = { ...typography.fonts.semiBold.normal, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  card: {
    ...shadows.md,
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.lg,
    gap: spacing.xs,
    padding: spacing.xl,
    width: '100%',
  },
  name: { ...text, color: color.foreground.default.primary, fontSize: typography.fontSizes.lg, lineHeight: 22 },
  address: {
    ...text,
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.md,
    lineHeight: 18,
    marginBottom: spacing.md,
  },
});
