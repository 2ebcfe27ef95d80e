/*
 * Lays out a member's current tier as a card: picture, name, end date and badges in the header,
 * then the challenge banner if one runs, then the strip on points. The tier is read from the
 * member passed in, and its color is worked out once for both the name and the strip. The window's
 * width decides whether the badges stand beside the name or below it.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { MemberProfile } from '@/auth/member/memberProfile';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { writeDay } from '@/content/dates/writeDay';
import { useLocale } from '@/content/useLocale';
import { getTierColor } from '@/screens/rewards/shared/memberTier';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { AcceleratorBanner } from './AcceleratorBanner';
import { CardPreview } from './CardPreview';
import { LevelBadges } from './LevelBadges';
import { PointsStrip } from './PointsStrip';

/** In narrower windows the badges would cut the level's name: they stand below it. */
const NARROW_BREAKPOINT = 375;

interface MemberLevelCardProps {
  member: MemberProfile;
  openMembershipSheet: () => void;
}

/** The member's level: until when it holds, and what it brings. */
export function MemberLevelCard({ member, openMembershipSheet }: MemberLevelCardProps) {
  const { t } = useLocale();
  const language = useAppSelector(selectLanguage);
  // The comparison is strict: a window of 375 keeps the badges at the side, one of 374 sends them
  // below.
  const isNarrow = useWindowDimensions().width < NARROW_BREAKPOINT;
  const { currentTier, currentTierLevel } = member;
  // A member without a tier still gets a card, with an empty name and no end date.
  const { description: tierName = '', endDate } = currentTier ?? {};
  const tierColor = getTierColor(currentTier?.tierCode, currentTierLevel);
  // The first level never ends.
  const lastDay = tierName.toLowerCase() !== 'blue' && endDate && (writeDay(endDate, 'simple', language) || endDate);
  // The last day may be false, undefined, empty or a date, so its line is chosen with a ternary:
  // an empty string left bare in a View is an error in React Native. An end date that can't be
  // written in the member's language is shown as it came.
  return (
    <View style={styles.card}>
      <View style={[styles.header, isNarrow && styles.narrowHeader]}>
        <CardPreview onPress={openMembershipSheet} tierCode={currentTier?.tierCode} tierLevel={currentTierLevel} />
        <View style={styles.level}>
          <ZANDText numberOfLines={1} style={[styles.tier, { color: tierColor }]}>
            {tierName}
          </ZANDText>
          <ZANDText style={styles.text}>{t('account.memberLevel')}</ZANDText>
          {lastDay ? <ZANDText style={styles.text}>{t('account.throughDate', { date: lastDay })}</ZANDText> : null}
        </View>
        <LevelBadges isNarrow={isNarrow} member={member} />
      </View>
      <AcceleratorBanner />
      <PointsStrip color={tierColor} tierName={tierName} />
    </View>
  );
}

const { color, cornerRadius, shadows, spacing, typography } = theme;

/**
 * The narrow header may wrap, and the badges' row asks for the full width there, which is what
 * moves it to a line of its own. In the wide header the level takes the space left between picture
 * and badges.
 */
const styles = StyleSheet.create({
  card: {
    ...shadows.md,
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    marginBottom: -spacing.md, // it belongs to the figures below
  },
  header: { flexDirection: 'row', gap: spacing.md, padding: spacing.md },
  narrowHeader: { flexWrap: 'wrap', gap: spacing.sm },
  level: { flex: 1, gap: spacing.xxs },
  tier: { ...typography.fonts.bold.normal, fontSize: typography.fontSizes.xl, lineHeight: 24 },
  text: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.md, lineHeight: 16 },
});
