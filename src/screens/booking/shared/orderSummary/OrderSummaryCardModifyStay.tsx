/*
 * Draws the booked stay with its property, confirmation number, room and prices. It works nothing
 * out: the strings come formatted from the caller and go on to the room and pricing blocks that
 * the other order cards use too. Unlike the booking card it shows no dates and passes on no night
 * or room count.
 */
import { StyleSheet, View } from 'react-native';

import { PricingSummaryDivider } from '@/components/PricingSummary/PricingSummary';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { StaysIds } from '@/screens/stays/shared/StaysIds';

import { BookingIds } from '../BookingIds';
import { OrderSummaryCardPricing } from './OrderSummaryCardPricing';
import { OrderSummaryCardRateDetailsLink } from './OrderSummaryCardRateDetailsLink';
import { OrderSummaryCardRoomInfo } from './OrderSummaryCardRoomInfo';
import { orderSummaryStyles } from './orderSummaryStyles';

interface OrderSummaryCardModifyStayProps {
  propertyName?: string;
  /**
   * '123' reads ' #123' after the label, the space being part of the text. Without a number the
   * line still shows and ends in '#'.
   */
  confirmationNumber?: string;
  roomDescription?: string;
  /**
   * Labels the rate row. Missing or empty, it takes the row away, and `roomRate` with it.
   */
  rateDescription?: string;
  /** Amounts come as they are to be read. */
  roomRate?: string;
  estimatedFees?: string;
  totalForStay?: string;
  adultCount?: number;
  childCount?: number;
  /**
   * Also decides whether there is a link at all: without a handler
   * `OrderSummaryCardRateDetailsLink` is left out.
   */
  onRateDetailsPress?: () => void;
}

/** The stay as it is booked now. */
export function OrderSummaryCardModifyStay({ onRateDetailsPress, ...stay }: OrderSummaryCardModifyStayProps) {
  const { t } = useLocale();
  return (
    <View style={orderSummaryStyles.card} testID={BookingIds.orderSummaryCard}>
      <ZANDText accessibilityRole="header" style={orderSummaryStyles.name} testID={StaysIds.modifyStayPropertyName}>
        {stay.propertyName}
      </ZANDText>
      <ZANDText style={styles.confirmation}>
        <ZANDText style={styles.label}>{t('stays.modifyStay.confirmation')}</ZANDText>
        {` #${stay.confirmationNumber ?? ''}`}
      </ZANDText>
      <PricingSummaryDivider />
      <ZANDText accessibilityRole="header" style={styles.title}>
        {t('stays.modifyStay.currentStayDetails')}
      </ZANDText>
      <OrderSummaryCardRoomInfo
        adultCount={stay.adultCount}
        childCount={stay.childCount}
        description={stay.roomDescription}
      />
      <OrderSummaryCardPricing
        estimatedFees={stay.estimatedFees}
        rateLabel={stay.rateDescription}
        rateValue={stay.roomRate}
        totalValue={stay.totalForStay}
      />
      {onRateDetailsPress && <OrderSummaryCardRateDetailsLink onPress={onRateDetailsPress} />}
    </View>
  );
}

const { color, letterSpacing, spacing, typography } = theme;

/**
 * `label` is nested in the `confirmation` text and inherits size, letter spacing and line height
 * from it, so it sets only font and color. In `title` the font is spread first, so the values
 * written below it win where both set the same key.
 */
const styles = StyleSheet.create({
  confirmation: {
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.md,
    letterSpacing: letterSpacing['016'],
    lineHeight: 18,
    textAlign: 'center',
  },
  label: { ...typography.fonts.semiBold.normal, color: color.foreground.default.secondary },
  title: {
    ...typography.fonts.light.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.lg,
    letterSpacing: letterSpacing['016'],
    lineHeight: spacing.xl,
  },
});
