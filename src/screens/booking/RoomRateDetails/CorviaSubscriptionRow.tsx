import { StyleSheet, View } from 'react-native';

import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { theme } from '@/components/theme/theme';
import { ZANDDivider } from '@/components/ZANDDivider/ZANDDivider';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';
import type { RoomRateDetailsParams } from '@/navigation/bookingParams';

import { BookingIds } from '../shared/BookingIds';
import { useCorviaAnalytics } from '../shared/useCorviaAnalytics';
import { useCorviaSubscriptionEligibility } from './useCorviaSubscriptionEligibility';

const TEXTS = 'book.booking.orderSummaryCard';

/** What a member pays now who subscribes with this rate. */
export function CorviaSubscriptionRow({ rate }: { rate: RoomRateDetailsParams['selectedRate'] }) {
  const { t } = useLocale();
  const { openLink } = useOpenExternalLink();
  const { dispatchTermsLinkClick } = useCorviaAnalytics();
  const { showCorviaSubscription, subscriptionPriceFormatted } = useCorviaSubscriptionEligibility(rate);
  if (!showCorviaSubscription) return null;

  const linkText = t(`${TEXTS}.corviaSubscriptionInfoTermsLinkText`);
  const openTerms = () => {
    const url = t('book.booking.corviaTerms.termsAndConditionsUrl');
    dispatchTermsLinkClick(linkText, url);
    return openLink(url);
  };
  return (
    <>
      <ZANDDivider height={StyleSheet.hairlineWidth} />
      <View>
        <View style={styles.row} testID={BookingIds.corviaSubscriptionRow}>
          <ZANDText style={[styles.text, styles.strong, styles.label]}>
            {t(`${TEXTS}.corviaSubscriptionLabel`)}
          </ZANDText>
          <View style={styles.price}>
            <ZANDText style={[styles.text, styles.strong]} testID={BookingIds.corviaSubscriptionAmount}>
              {subscriptionPriceFormatted}
            </ZANDText>
            <ZANDText style={styles.text}>{t(`${TEXTS}.corviaSubscriptionPayNow`)}</ZANDText>
          </View>
        </View>
        <ZANDTextLink
          accessibilityRole="link"
          containerStyle={styles.link}
          label={linkText}
          onPress={openTerms}
          testID={BookingIds.corviaInfoTermsLink}
        />
      </View>
    </>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { columnGap: spacing.base, flexDirection: 'row' },
  label: { flex: 1 },
  price: { alignItems: 'flex-end' },
  text: { color: color.foreground.default.primary, ...typography.text.body },
  strong: typography.fonts.semiBold.normal,
  link: { alignSelf: 'flex-start', minHeight: 44 },
});
