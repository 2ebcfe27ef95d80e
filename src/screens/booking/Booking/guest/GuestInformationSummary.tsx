import { StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDSkeleton } from '@/components/ZANDSkeleton/ZANDSkeleton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { PhoneUtils } from '@/content/phoneNumbers/PhoneUtils';
import { useLocale } from '@/content/useLocale';
import { BookingIds } from '@/screens/booking/shared/BookingIds';
import type { GuestInformation } from '@/store/types/guest';

interface GuestInformationSummaryProps {
  guestInformation: GuestInformation;
  onEdit?: () => void;
}

/** Who books, when the app knows it already. */
export function GuestInformationSummary({ guestInformation: guest, onEdit }: GuestInformationSummaryProps) {
  const { t } = useLocale();
  return (
    <View
      accessibilityLabel={t('book.roomsAndRates.guestInformation')}
      accessibilityRole="summary"
      style={styles.row}
      testID={BookingIds.guestInfoSummary}
    >
      <View testID={BookingIds.guestInfoSummaryIcon}>
        <ZANDIcons aria-hidden height={16} icon="account" width={16} />
      </View>
      <View style={styles.lines}>
        <View style={styles.top}>
          <ZANDText style={[styles.line, styles.name]} testID={BookingIds.guestInfoSummaryName}>
            {[guest.firstName, guest.lastName].filter(Boolean).join(' ')}
          </ZANDText>
          {onEdit && (
            <ZANDTextLink
              accessibilityHint={t('common.editHint')}
              accessibilityLabel={t('common.edit')}
              containerStyle={styles.edit}
              label={t('common.edit')}
              onPress={onEdit}
              testID={BookingIds.guestInfoSummaryEditBtn}
            />
          )}
        </View>
        <ZANDText style={styles.line} testID={BookingIds.guestInfoSummaryEmail}>
          {guest.email}
        </ZANDText>
        <ZANDText style={styles.line} testID={BookingIds.guestInfoSummaryPhone}>
          {PhoneUtils.formatPhoneNumber(guest.phone, guest.phoneCountryCode || guest.country || 'US')}
        </ZANDText>
      </View>
    </View>
  );
}

export function GuestInformationSkeleton() {
  return (
    <View style={styles.row} testID={BookingIds.guestInfoSkeleton}>
      <ZANDSkeleton height={16} radius="round" width={16} />
      <View style={styles.lines}>
        <ZANDSkeleton height={18} width="60%" />
        <ZANDSkeleton height={18} width="80%" />
        <ZANDSkeleton height={18} width="45%" />
      </View>
    </View>
  );
}

const { color, cornerRadius, shadows, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: {
    ...shadows.sm,
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    flexDirection: 'row',
    gap: spacing.md,
    padding: spacing.base,
  },
  lines: { flex: 1, gap: spacing.xs },
  line: { color: color.foreground.default.secondary, ...typography.text.body },
  // The link stands beside the name alone: an email address needs the whole width.
  top: { flexDirection: 'row', gap: spacing.md },
  name: { ...typography.fonts.semiBold.normal, color: color.foreground.default.primary, flex: 1 },
  edit: { alignSelf: 'flex-start', minHeight: 44, minWidth: 44, marginVertical: -spacing.md },
});
