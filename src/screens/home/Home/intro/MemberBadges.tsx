import { StyleSheet, View } from 'react-native';

import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';
import { useProgrammeSites } from '@/screens/member/shared/useProgrammeSites';

const TEXTS = 'homeScreen.memberIntroCard.badges';

interface MemberBadgesProps {
  isCorvia: boolean;
  isMilitaryMember: boolean;
}

/** What else the member belongs to; each leads to its page. */
export function MemberBadges({ isCorvia, isMilitaryMember }: MemberBadgesProps) {
  const { t } = useLocale();
  const { openLink } = useOpenExternalLink();
  const sites = useProgrammeSites();
  if (!isCorvia && !isMilitaryMember) return null;
  const badge = { fullWidth: false, hitSlop: theme.spacing.sm, style: styles.badge, variant: 'tertiary' } as const;
  return (
    <View style={styles.row}>
      {isMilitaryMember && (
        <ZANDButton {...badge} label={t(`${TEXTS}.militaryMember`)} onPress={() => openLink(sites.military)} />
      )}
      {isCorvia && <ZANDButton {...badge} label={t(`${TEXTS}.corvia`)} onPress={() => openLink(sites.corvia)} />}
    </View>
  );
}

const { spacing } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm, justifyContent: 'center' },
  badge: { flexShrink: 1, maxWidth: '50%', paddingHorizontal: spacing.md },
});
