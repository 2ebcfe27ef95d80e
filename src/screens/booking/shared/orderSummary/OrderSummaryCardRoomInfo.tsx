/*
 * Writes up to three lines about a room: its description, rooms with nights, and adults with
 * children. Each line is decided separately, and a pair of counts needs both halves. One helper
 * turns a number into a number with its translated noun.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

interface OrderSummaryCardRoomInfoProps {
  description?: string;
  roomCount?: number;
  nightCount?: number;
  adultCount?: number;
  childCount?: number;
  /** Of the description. */
  testID?: string;
}

/** Which room, for how long and for whom. A line of which something is unknown is left out. */
export function OrderSummaryCardRoomInfo({ description, testID, ...counts }: OrderSummaryCardRoomInfoProps) {
  const { t } = useLocale();
  // Zero is a known count: the checks below compare with undefined, so no children still reads "0
  // Children" instead of dropping the line.
  const { roomCount, nightCount, adultCount, childCount } = counts;
  // Only exactly 1 takes the singular text: 1 gives "1 Night", while 0 and 2 give "0 Nights" and
  // "2 Nights".
  const count = (amount: number, one: string, several: string) => `${amount} ${t(amount === 1 ? one : several)}`;
  return (
    <View>
      {description ? (
        <ZANDText style={styles.line} testID={testID}>
          {description}
        </ZANDText>
      ) : null}
      {roomCount !== undefined && nightCount !== undefined && (
        <ZANDText style={styles.line}>
          {`${count(roomCount, `${TEXTS}.roomLabel`, `${TEXTS}.roomsLabel`)}, ${count(nightCount, 'common.night', 'common.nights')}`}
        </ZANDText>
      )}
      {adultCount !== undefined && childCount !== undefined && (
        <ZANDText style={styles.line}>
          {`${count(adultCount, 'common.adult', 'common.adults')}, ${count(childCount, 'common.child', 'common.children')}`}
        </ZANDText>
      )}
    </View>
  );
}

const TEXTS = 'book.booking.orderSummaryCard';

const { color, typography } = theme;

const styles = StyleSheet.create({
  line: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primary,
  },
});
