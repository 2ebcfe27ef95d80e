/*
 * Shows check-in and check-out side by side with an arrow between them. The values arrive as
 * finished texts and are shown unchanged, so any formatting has to happen in the caller.
 */
import { StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

export interface CheckInOutDisplayProps {
  checkInValue: string;
  checkOutValue: string;
}

/** When the stay begins and ends. */
export function CheckInOutDisplay({ checkInValue, checkOutValue }: CheckInOutDisplayProps) {
  const { t } = useLocale();
  return (
    <View style={styles.row}>
      <Moment label={t('book.calendar.header.checkIn')} value={checkInValue} />
      <ZANDIcons aria-hidden height={20} icon="arrowRight" stroke={WHITE} strokeWidth={1.5} width={20} />
      <Moment label={t('book.calendar.header.checkOut')} value={checkOutValue} />
    </View>
  );
}

/**
 * Being accessible, the view is read as one element, label and value together. A value too long
 * for its line shrinks to at most three quarters of its size and is cut off beyond that.
 */
const Moment = ({ label, value }: { label: string; value: string }) => (
  <View accessible style={styles.moment}>
    <ZANDText style={styles.label}>{label}</ZANDText>
    <ZANDText adjustsFontSizeToFit minimumFontScale={0.75} numberOfLines={1} style={styles.value}>
      {value}
    </ZANDText>
  </View>
);

const { color, spacing, typography } = theme;
const WHITE = color.foreground.default.primaryInverted;

/**
 * Both moments take an equal share of the row through flex: 1, which keeps the arrow in the middle
 * even if one value is much longer.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm, justifyContent: 'center' },
  moment: { alignItems: 'center', flex: 1 },
  label: { color: WHITE, ...typography.text.note },
  value: {
    ...typography.text.heading,
    color: WHITE,
  },
});
