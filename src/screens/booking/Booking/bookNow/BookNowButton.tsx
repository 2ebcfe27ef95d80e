/*
 * Draws the bar with the last button of the booking. The conditions go on to useBookNowButton,
 * which says whether a press is allowed, while isInstantHold also picks the label and brings the
 * message above the button. What a press does is up to the caller's onPress.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { LastStepButton } from '@/components/ZANDButton/LastStepButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { BookingIds } from '@/screens/booking/shared/BookingIds';

import { type BookNowConditions, useBookNowButton } from './useBookNowButton';

interface BookNowButtonProps extends BookNowConditions {
  onPress: () => void;
  isConfirmationLoading?: boolean;
}

/** Stays below all that scrolls: books the room, or holds it. */
export function BookNowButton({ onPress, isConfirmationLoading = false, ...conditions }: BookNowButtonProps) {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  // isConfirmationLoading has been taken out of the conditions, so the hook knows nothing of a
  // running order. The button adds that itself: either one is enough to disable it.
  const { isEnabled } = useBookNowButton(conditions);
  return (
    <View style={[styles.bar, { paddingBottom: spacing.base + bottom }]} testID={BookingIds.bookNowButtonContainer}>
      <View style={styles.content} testID={BookingIds.bookNowButtonContent}>
        {conditions.isInstantHold && <HoldRoomMessage />}
        <LastStepButton
          disabled={!isEnabled || isConfirmationLoading}
          label={t(conditions.isInstantHold ? 'book.booking.holdRoomCta' : 'book.booking.bookNow')}
          onPress={onPress}
          testID={BookingIds.completeBookingButton}
        />
      </View>
    </View>
  );
}

function HoldRoomMessage() {
  const { t } = useLocale();
  return (
    <ZANDText style={styles.message} testID={BookingIds.holdRoomMessage}>
      {t('book.booking.holdRoomMessage')}
    </ZANDText>
  );
}

/**
 * Stands below the components that read spacing, which works because they run only after the whole
 * module has been evaluated.
 */
const { color, spacing, typography } = theme;

/**
 * The bar pads both sides by spacing.md, so the content's greatest width gives up twice that.
 */
const styles = StyleSheet.create({
  bar: {
    backgroundColor: color.background.default.subtle,
    paddingHorizontal: spacing.md,
    paddingTop: spacing.md,
  },
  content: { ...formColumn, gap: spacing.sm, maxWidth: formColumn.maxWidth - 2 * spacing.md },
  message: {
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.md,
    lineHeight: spacing.lg,
    textAlign: 'center',
  },
});
