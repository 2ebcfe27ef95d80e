import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/analytics/useAnalytics';
import type { MemberProfile } from '@/auth/member/memberProfile';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { writeDay } from '@/content/dates/writeDay';
import { formatPointsString } from '@/content/money/formatPointsString';
import { type Translate, useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { createAccountHomeLinkClickDataEvent } from './accountEvents';

const TEXTS = 'account.notifications';

/** When points are lost: first the rule with the next ones, then what happens to who never comes. */
function writeExpiry({ pointExpiryInfo, pointsInfo }: MemberProfile, t: Translate, language: string): string[] {
  const { available = 0, expirationDate } = pointExpiryInfo ?? {};
  const date = writeDay(expirationDate, 'simpleLong', language);
  const points = formatPointsString(language, available);
  const next = available > 0 && date && t(`${TEXTS}.pointsExpiryDetail`, { points, date });
  const forfeiture = writeDay(pointsInfo?.pointForfeitureDate, 'simpleLong', language);
  return [
    [t(`${TEXTS}.pointsExpiry`), next].filter(Boolean).join(' '),
    forfeiture ? t(`${TEXTS}.inactivityWarning`, { date: forfeiture }) : t(`${TEXTS}.inactivityWarningMinusDate`),
  ];
}

/** Tells the member which points expire when. With the company's premier card none do. */
export function Notifications({ member }: { member: MemberProfile }) {
  const { t } = useLocale();
  const { navigate } = useNavigation();
  const { dispatchEvent } = useAnalytics();
  const language = useAppSelector(selectLanguage);
  const headerText = t(`${TEXTS}.title`);
  const linkText = t(`${TEXTS}.linkCta`);
  const redeem = () => {
    dispatchEvent(createAccountHomeLinkClickDataEvent({ headerText, linkText }));
    navigate(Screens.RedeemPoints);
  };
  const texts = member.isPlenorPremier ? [t(`${TEXTS}.pointsNeverExpire`)] : writeExpiry(member, t, language);
  return (
    <View style={styles.notice}>
      <ZANDText accessibilityRole="header" style={styles.title}>
        {headerText}
      </ZANDText>
      {texts.map((text) => (
        <ZANDText key={text} style={styles.text}>
          {text}
        </ZANDText>
      ))}
      <ZANDTextLink containerStyle={styles.link} label={linkText} onPress={redeem} testID="notifications-learn-more" />
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  notice: { gap: spacing.md },
  title: {
    ...typography.fonts.light.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.lg,
    lineHeight: 24,
  },
  text: { color: color.foreground.default.secondary, ...typography.text.body },
  link: { alignSelf: 'flex-start' },
});
