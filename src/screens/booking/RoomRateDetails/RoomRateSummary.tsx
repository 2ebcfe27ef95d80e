/*
 * Renders up to four lines of text about a chosen room: its name, the numbers of rooms and nights,
 * the party, and the name of the rate. The words for rooms and nights come ready in the summary,
 * while those for adults and children are picked here from the translations.
 */
import { StyleSheet, View } from 'react-native';

import type { PricingSummaryModel } from '@/booking/pricing/usePricingSummary';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

interface RoomRateSummaryProps {
  summary: Pick<PricingSummaryModel, 'roomCount' | 'roomCountText' | 'daysLength' | 'nightCountText'>;
  roomName?: string;
  ratePlanName?: string;
  adultCount?: number;
  childCount?: number;
}

/** Which room, for how long and for whom, and at which rate. */
export function RoomRateSummary({ summary, roomName, ratePlanName, adultCount, childCount }: RoomRateSummaryProps) {
  const { t } = useLocale();
  const { roomCount, roomCountText, daysLength, nightCountText } = summary;
  // Exactly 1 takes the singular, so a count of 0 reads as a plural. An undefined count gets the
  // plural too, but that word isn't shown, because the line of the party needs both counts.
  const adults = t(adultCount === 1 ? 'common.adult' : 'common.adults');
  const children = t(childCount === 1 ? 'common.child' : 'common.children');
  return (
    <View style={styles.lines}>
      {roomName && <ZANDText style={styles.line}>{roomName}</ZANDText>}
      <ZANDText style={styles.line}>{`${roomCount} ${roomCountText}, ${daysLength} ${nightCountText}`}</ZANDText>
      {adultCount !== undefined && childCount !== undefined && (
        <ZANDText style={styles.line}>{`${adultCount} ${adults}, ${childCount} ${children}`}</ZANDText>
      )}
      {ratePlanName && <ZANDText style={[styles.line, styles.rate]}>{ratePlanName}</ZANDText>}
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  lines: { gap: spacing.xxs },
  line: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primary,
  },
  rate: { marginTop: spacing.sm },
});
