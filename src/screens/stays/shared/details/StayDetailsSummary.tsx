/*
 * Draws the centred card that says which stay a page is about. Dates, times and the cancellation
 * date arrive as finished texts, so the card only translates labels and the count of nights, and
 * chooses which lines appear. A hold message and the nights compete for one line, and the hotel's
 * times are folded into the labels above the dates. The negative top margin comes from the hero's
 * own constant, so the card moves with the hero when that overlap changes.
 */
import { StyleSheet, View } from 'react-native';

import { StayRangeDateDisplay } from '@/components/PricingSummary/StayRangeDateDisplay';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { writeCount } from '../guestSummary';
import { StaysIds } from '../StaysIds';
import { SUMMARY_OVERLAP } from './StayDetailsHero';

interface StayDetailsSummaryProps {
  /** Of the confirmation, or of the cancellation. */
  orderNumber: string;
  propertyName: string;
  checkInFormatted: string;
  checkOutFormatted: string;
  cancellationDate?: string;
  /**
   * Neither undefined nor 0 gives a line. The comparison with 0 matters: a bare `numberOfNights
   * &&` would hand a 0 to the View, and React Native fails on a number outside a text.
   */
  numberOfNights?: number;
  /** Shown only when both are known. */
  checkInTimeFormatted?: string;
  checkOutTimeFormatted?: string;
  /** Takes the place of the nights. */
  holdMessage?: string;
  stayType?: 'confirmation' | 'cancellation';
}

/** Which stay, where and when. */
export function StayDetailsSummary({ stayType = 'confirmation', ...stay }: StayDetailsSummaryProps) {
  const { t } = useLocale();
  const { cancellationDate, holdMessage, numberOfNights, checkInTimeFormatted, checkOutTimeFormatted } = stay;
  // An empty text counts as missing, so "3:00 PM" beside "" leaves both labels undefined and the
  // dates stand alone.
  const hasTimes = Boolean(checkInTimeFormatted && checkOutTimeFormatted);
  return (
    <View style={styles.card} testID={StaysIds.stayDetailsSummaryCard}>
      <ZANDText style={styles.line}>
        <ZANDText style={styles.strong}>{t(`stays.inStays.stayDetails.${stayType}`)}</ZANDText>
        {` #${stay.orderNumber}`}
      </ZANDText>
      {holdMessage ? (
        <ZANDText style={[styles.line, styles.strong]} testID={StaysIds.stayDetailsHoldMessage}>
          {holdMessage}
        </ZANDText>
      ) : (
        numberOfNights !== undefined &&
        numberOfNights > 0 && (
          <ZANDText style={styles.line}>{writeCount(numberOfNights, 'common.night', 'common.nights', t)}</ZANDText>
        )
      )}
      {cancellationDate ? (
        <ZANDText style={[styles.line, styles.strong]}>
          {`${t('stays.inStays.stayDetails.canceledOn')} ${cancellationDate}`}
        </ZANDText>
      ) : null}
      <ZANDText
        accessibilityRole="header"
        style={[styles.line, styles.strong]}
        testID={StaysIds.stayDetailsPropertyName}
      >
        {stay.propertyName}
      </ZANDText>
      <View style={styles.dates}>
        <StayRangeDateDisplay
          isSmall
          endLabel={
            hasTimes ? writeTime(t('book.booking.orderSummaryCard.checkOut'), checkOutTimeFormatted) : undefined
          }
          endValue={stay.checkOutFormatted}
          startLabel={
            hasTimes ? writeTime(t('book.booking.orderSummaryCard.checkIn'), checkInTimeFormatted) : undefined
          }
          startValue={stay.checkInFormatted}
          testIds={dateIds}
        />
      </View>
    </View>
  );
}

/** Where the line is too long, it breaks before the time, never within. */
const writeTime = (label: string, time = ''): string => `${label}: ${time.replace(' ', '\u00a0')}`;

/**
 * Read only while rendering, after the whole module has run, so it may stand below the component.
 * Being one constant object, it also stays the same prop from render to render.
 */
const dateIds = {
  startLabel: StaysIds.stayDetailsCheckInLabel,
  startValue: StaysIds.stayDetailsCheckInDate,
  endLabel: StaysIds.stayDetailsCheckOutLabel,
  endValue: StaysIds.stayDetailsCheckOutDate,
};

const { color, cornerRadius, shadows, spacing, typography } = theme;

/**
 * Order counts here: in the style arrays `strong` comes after `line`, so its font wins over the
 * body text's.
 */
const styles = StyleSheet.create({
  card: {
    ...shadows.sm,
    backgroundColor: color.container.default.lightest,
    borderRadius: cornerRadius.md,
    gap: spacing.sm,
    marginHorizontal: spacing.base,
    marginTop: -SUMMARY_OVERLAP,
    padding: spacing.base,
  },
  line: {
    color: color.foreground.default.primary,
    ...typography.text.body,
    textAlign: 'center',
  },
  strong: typography.fonts.semiBold.normal,
  // Room for the hotel's times, too: they come later, and must not push away what can be pressed below.
  dates: { justifyContent: 'center', minHeight: 46 },
});
