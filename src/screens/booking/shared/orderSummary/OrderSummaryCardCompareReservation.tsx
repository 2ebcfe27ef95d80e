/*
 * Draws one stay as a card that folds open and shut. `ZANDAccordion` hands the open state and a
 * `toggle` to the header, so `CompareHeader` keeps no state and only shows what it is given. The
 * body is built from the blocks that the other order cards use, filled with formatted strings and
 * counts from the caller. Nothing is fetched or calculated here.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { PricingSummaryDivider } from '@/components/PricingSummary/PricingSummary';
import { theme } from '@/components/theme/theme';
import { ZANDAccordion } from '@/components/ZANDAccordion/ZANDAccordion';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { StaysIds } from '@/screens/stays/shared/StaysIds';

import { OrderSummaryCardDateRange } from './OrderSummaryCardDateRange';
import { OrderSummaryCardPricing } from './OrderSummaryCardPricing';
import { OrderSummaryCardRateDetailsLink } from './OrderSummaryCardRateDetailsLink';
import { OrderSummaryCardRoomInfo } from './OrderSummaryCardRoomInfo';
import { orderSummaryStyles } from './orderSummaryStyles';

interface OrderSummaryCardCompareReservationProps {
  title: string;
  /**
   * The card starts open unless the caller passes false.
   */
  defaultExpanded?: boolean;
  onRateDetailsPress: () => void;
  /** Told whether the card was open before the press. */
  onHeaderPressAnalytics?: (wasExpanded: boolean) => void;
  /** Dates and amounts come as they are to be read. */
  checkInDateFormatted: string;
  checkOutDateFormatted: string;
  roomDescription?: string;
  /**
   * Becomes the label of the rate row. Missing or empty, it takes the row away, and `roomRate`
   * with it.
   */
  rateDescription?: string;
  roomRate?: string;
  estimatedFees?: string;
  totalForStay?: string;
  /**
   * The counts are required here, while the booking card lets them be missing.
   */
  roomCount: number;
  nightCount: number;
  adultCount: number;
  childCount: number;
}

/** A stay before or after a change, to be opened for comparison. */
export function OrderSummaryCardCompareReservation({
  title,
  defaultExpanded = true,
  onHeaderPressAnalytics,
  ...stay
}: OrderSummaryCardCompareReservationProps) {
  return (
    <ZANDAccordion
      containerStyle={[orderSummaryStyles.card, styles.card]}
      contentStyle={styles.content}
      defaultExpanded={defaultExpanded}
      renderHeader={(isExpanded, toggle) => (
        <CompareHeader
          isExpanded={isExpanded}
          onPress={() => {
            // Runs before `toggle` and with the value of the last render, so pressing an open card
            // reports true and pressing a closed one false.
            onHeaderPressAnalytics?.(isExpanded);
            toggle();
          }}
          title={title}
        />
      )}
      testID={StaysIds.compareReservationCard}
      title={title}
    >
      <OrderSummaryCardDateRange
        checkInDateFormatted={stay.checkInDateFormatted}
        checkOutDateFormatted={stay.checkOutDateFormatted}
      />
      <PricingSummaryDivider />
      <OrderSummaryCardRoomInfo
        adultCount={stay.adultCount}
        childCount={stay.childCount}
        description={stay.roomDescription}
        nightCount={stay.nightCount}
        roomCount={stay.roomCount}
      />
      <OrderSummaryCardPricing
        estimatedFees={stay.estimatedFees}
        rateLabel={stay.rateDescription}
        rateValue={stay.roomRate}
        totalValue={stay.totalForStay}
      />
      <OrderSummaryCardRateDetailsLink onPress={stay.onRateDetailsPress} />
    </ZANDAccordion>
  );
}

interface CompareHeaderProps {
  title: string;
  isExpanded: boolean;
  onPress: () => void;
}

/**
 * The button itself tells assistive technology whether the card is open, so the chevron, which
 * says the same by its direction, is hidden from it. The role, label and state belong together on
 * the `Pressable`; the label is the title alone. `hitSlop` widens the area that takes a touch
 * without changing the layout.
 */
const CompareHeader = ({ title, isExpanded, onPress }: CompareHeaderProps) => (
  <Pressable
    accessibilityLabel={title}
    accessibilityRole="button"
    accessibilityState={{ expanded: isExpanded }}
    aria-expanded={isExpanded}
    hitSlop={theme.spacing.md}
    onPress={onPress}
    style={styles.header}
    testID={StaysIds.compareReservationHeader}
  >
    <ZANDText style={styles.title}>{title}</ZANDText>
    <View aria-hidden testID={StaysIds.compareReservationChevron}>
      <ZANDIcons height={20} icon={isExpanded ? 'chevronUp' : 'chevronDown'} width={20} />
    </View>
  </Pressable>
);

const { color, spacing, typography } = theme;

/**
 * `card` comes after the shared card style and sets the horizontal and vertical margins to 0,
 * which leaves the space around the card to its parent. `content` sets its padding to 0, so `gap`
 * alone parts the blocks. `flexShrink` lets a long title wrap instead of pushing the chevron out
 * of the row.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 0, marginVertical: 0 },
  content: { gap: spacing.md, paddingBottom: 0, paddingHorizontal: 0, paddingTop: 0 },
  header: { alignItems: 'center', flexDirection: 'row', gap: spacing.md, justifyContent: 'space-between' },
  title: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primary,
    flexShrink: 1,
  },
});
