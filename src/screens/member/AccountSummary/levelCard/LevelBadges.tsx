/*
 * Turns a member's flags and country into at most two badges, each opening one of the programme's
 * sites. The military badge stands on its own, while the subscriber's badge and the offer to
 * subscribe exclude each other. Only the offer sends an analytics event before its link opens. In
 * narrow windows the badges lie in a row, otherwise in a column aligned to the right.
 */
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import type { MemberProfile } from '@/auth/member/memberProfile';
import { Badge } from '@/components/Badge/Badge';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { normalizeCountryCode } from '@/screens/home/shared/cardPlacement/cardMappings';

import { useProgrammeSites } from '../../shared/useProgrammeSites';
import { createAccountHomeButtonClickDataEvent } from '../accountEvents';
import { useMemberProfileData } from '../useMemberProfileData';

/** What else the member belongs to, or may. The subscription isn't sold in Canada. */
export function LevelBadges({ member, isNarrow }: { member: MemberProfile; isNarrow: boolean }) {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const { openLink } = useOpenExternalLink();
  const sites = useProgrammeSites();
  const { firstName } = useMemberProfileData();
  const { isMilitaryMember, isZandoroRewardsCorvia: isSubscriber } = member;
  // A subscriber keeps the member badge in any country, Canada included. Someone without the
  // subscription gets the offer in the US, and neither of the two badges in Canada. The country is
  // normalized first because it is compared with a two-letter code.
  const isOffered = !isSubscriber && normalizeCountryCode(member.country) !== 'CA';

  // The event goes out first and carries the badge's own text. Nothing waits for the link, so its
  // result is dropped.
  const upgrade = () => {
    const buttonText = t('account.badges.becomeCorvia');
    dispatchEvent(createAccountHomeButtonClickDataEvent({ headerText: `Hi ${firstName}`, buttonText }));
    void openLink(sites.corvia);
  };
  return (
    <View style={isNarrow ? styles.row : styles.column}>
      {isMilitaryMember && (
        <LevelBadge onPress={() => openLink(sites.military)} text={t('account.badges.militaryMember')} />
      )}
      {isSubscriber && <LevelBadge onPress={() => openLink(sites.corvia)} text={t('account.badges.corviaMember')} />}
      {isOffered && <LevelBadge onPress={upgrade} text={t('account.badges.becomeCorvia')} />}
    </View>
  );
}

/**
 * The handler may return anything, since openLink's result is passed back by some badges and
 * upgrade returns nothing; it is dropped here. The text stays on one line and may shrink, so a
 * long translation is cut instead of wrapping out of the fixed height.
 */
const LevelBadge = ({ text, onPress }: { text: string; onPress: () => unknown }) => (
  <Badge containerStyle={styles.badge} onPress={() => void onPress()} text={text}>
    <ZANDText numberOfLines={1} style={styles.text}>
      {text}
    </ZANDText>
  </Badge>
);

const { color, cornerRadius, spacing, typography } = theme;

/**
 * The column is exactly as wide as a badge may grow, 124, so the two numbers belong together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm, width: '100%' },
  column: { alignItems: 'flex-end', gap: spacing.sm, width: 124 },
  badge: { borderRadius: cornerRadius.full, height: 22, maxWidth: 124, paddingHorizontal: spacing.xs },
  text: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.brand.link,
    flexShrink: 1,
    fontSize: typography.fontSizes.sm,
  },
});
