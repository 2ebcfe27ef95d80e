/*
 * Shows one canceled stay: the hotel's name, the dates, the cancellation number and the day of
 * canceling. A pressable layer fills the card behind the texts and alone handles presses, while
 * the texts let touches through to it. The dates are written for the guest's language first, and
 * missing ones are then left out of the texts.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranslatedDates } from '@/booking/dates/useTranslatedDates';
import { Hushed } from '@/components/PropertyCard/Hushed';
import { IconRow } from '@/components/PropertyCardSmall/IconRow';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { getDateFormatForLocale } from '@/content/dates/dateFormats';
import { useLocale } from '@/content/useLocale';
import { StaysIds } from '@/screens/stays/shared/StaysIds';
import type { Reservation } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

interface CanceledStayCardProps {
  reservation: Reservation;
  /**
   * Also the button's accessibility label; it may be empty while the hotel isn't known.
   */
  propertyName: string;
  onPress: () => void;
}

/** A date that the service doesn't tell leaves its place empty. */
function useDates({ rooms, cancellationDate }: Reservation) {
  // The language decides the date format, and the three dates share it.
  const format = getDateFormatForLocale(useAppSelector(selectLanguage), 'written');
  return useTranslatedDates({
    checkIn: { value: rooms.checkInDate, format },
    checkOut: { value: rooms.checkOutDate, format },
    canceledOn: { value: cancellationDate, format },
  });
}

/** The card's own button lies under its texts, so that each of them is read by itself. */
export function CanceledStayCard({ reservation, propertyName, onPress }: CanceledStayCardProps) {
  const { t } = useLocale();
  const { checkIn, checkOut, canceledOn } = useDates(reservation);
  // The cancellation number names the card's test ID. When it is missing or empty, the
  // confirmation number takes its place.
  const { confirmationNumber, cancellationNumber } = reservation;
  // The button comes first and so is drawn beneath the content. Of the two stay dates,
  // `filter(Boolean)` drops an empty one before joining, so a lone check-in shows without a dash.
  // A missing day of canceling removes its whole text, but a missing cancellation number leaves
  // the label and the '#'.
  return (
    <View style={styles.card}>
      <Pressable
        accessibilityLabel={propertyName}
        accessibilityRole="button"
        onPress={onPress}
        style={({ pressed }) => [StyleSheet.absoluteFill, pressed && styles.pressed]}
        testID={StaysIds.canceledStayCard(cancellationNumber || confirmationNumber)}
      />
      <View style={styles.content}>
        <Hushed>
          <ZANDText style={styles.name}>{propertyName}</ZANDText>
        </Hushed>
        <IconRow icon="calendar" text={[checkIn, checkOut].filter(Boolean).join(' – ')} />
        <View style={styles.row}>
          <ZANDText style={styles.text}>
            {`${t('stays.inStays.stayDetails.cancellation')} #${cancellationNumber ?? ''}`}
          </ZANDText>
          {canceledOn ? (
            <ZANDText style={[styles.text, styles.canceledOn]}>
              {`${t('stays.inStays.stayDetails.canceledOn')} ${canceledOn}`}
            </ZANDText>
          ) : null}
        </View>
      </View>
    </View>
  );
}

const { color, cornerRadius, shadows, spacing, typography } = theme;

/**
 * `pointerEvents: 'none'` on the content is what makes the card pressable: the texts lie above the
 * button and aren't its children, so they would otherwise catch the touch themselves. `overflow:
 * 'hidden'` keeps the pressed colour within the round corners. The row wraps, so the day of
 * canceling moves to a second line when both texts don't fit.
 */
const styles = StyleSheet.create({
  card: {
    ...shadows.cardSubtle,
    backgroundColor: color.container.default.lightest,
    borderRadius: cornerRadius.md,
    overflow: 'hidden',
  },
  pressed: { backgroundColor: color.container.default.midtoneHovered },
  content: { gap: spacing.sm, padding: spacing.base, pointerEvents: 'none' },
  name: {
    ...typography.text.bodyStrong,
    color: color.foreground.brand.link,
  },
  row: { columnGap: spacing.base, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  text: {
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.sm,
    lineHeight: typography.fontSizes.xl,
  },
  canceledOn: typography.fonts.semiBold.normal,
});
