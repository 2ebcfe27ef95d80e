/*
 * Arranges a card's details in up to three rows: texts beside the price, a wide price if there is
 * one, and a last row with the calendar link and the total. Plain texts are wrapped in Hushed, so
 * presses on them fall through, while the share button and the calendar link stay outside it to
 * remain pressable. The price is drawn in one of two places, never in both.
 */
import { StyleSheet, View } from 'react-native';

import type { SharedProperty } from '@/booking/sharing/propertyShare';
import { theme } from '@/components/theme/theme';

import { Availability } from './Availability';
import { HotelTexts } from './HotelTexts';
import { Hushed } from './Hushed';
import { PriceCalendarLink } from './PriceCalendarLink';
import { RateTag } from './RateTag';
import { SharePropertyButton } from './SharePropertyButton';
import { StayTotalLine } from './StayTotalLine';
import type { CardDetails } from './usePropertyCard';

interface HotelDetailsProps {
  details: CardDetails;
  onPriceCalendarPress: () => void;
  /** Has a share button when given. */
  sharedProperty?: SharedProperty & { city?: string };
  onSharePress: () => void;
}

/** What stands below the photos: the hotel at the left, the price at the right, the whole stay below them. */
export function HotelDetails({ details, onPriceCalendarPress, sharedProperty, onSharePress }: HotelDetailsProps) {
  const { price, rateTag, total, isWithPoints } = details;
  // Two awards get a row of their own below the columns; other kinds fit into the right column,
  // under the rate tag.
  const isWide = price?.kind === 'twoAwards';
  // Any price object is enough, even one that is loading or has failed; only an undefined price or
  // a search with points removes the link.
  const hasCalendarLink = price !== undefined && !isWithPoints;
  return (
    <>
      <View style={styles.columns}>
        <HotelTexts {...details} />
        <View style={styles.right}>
          {sharedProperty && <SharePropertyButton onPress={onSharePress} property={sharedProperty} />}
          <Hushed style={styles.price}>
            {rateTag ? <RateTag label={rateTag} /> : null}
            {price && !isWide ? <Availability price={price} /> : null}
          </Hushed>
        </View>
      </View>
      {price && isWide ? (
        <Hushed>
          <Availability price={price} />
        </Hushed>
      ) : null}
      {hasCalendarLink || total ? (
        <View style={styles.bottom}>
          {hasCalendarLink ? <PriceCalendarLink onPress={onPriceCalendarPress} /> : null}
          {total ? (
            <Hushed style={styles.total}>
              <StayTotalLine total={total} />
            </Hushed>
          ) : null}
        </View>
      ) : null}
    </>
  );
}

const { spacing } = theme;

/**
 * With box-none a container takes no presses itself but its children still can, so the gaps
 * between the texts don't block what lies underneath. The total grows to fill the rest of its row,
 * with or without the link beside it.
 */
const styles = StyleSheet.create({
  columns: { columnGap: spacing.sm, flexDirection: 'row', pointerEvents: 'box-none' },
  right: { alignItems: 'flex-end', flex: 0.6, gap: spacing.xs, pointerEvents: 'box-none' },
  price: { alignItems: 'flex-end', flex: 1, gap: spacing.xs, justifyContent: 'flex-end', maxWidth: '100%' },
  bottom: {
    alignItems: 'center',
    columnGap: spacing.sm,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  total: { flexGrow: 1 },
});
