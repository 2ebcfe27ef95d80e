import { StyleSheet, View } from 'react-native';

import type { MemberProfile } from '@/auth/member/memberProfile';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { formatPointsString } from '@/content/money/formatPointsString';
import { useLocale } from '@/content/useLocale';
import { writeNights } from '@/screens/home/shared/memberCard/getMemberFigures';
import { getTierColor } from '@/screens/rewards/shared/memberTier';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

/** What the member has, and how many nights it buys: in points alone, and in points and money. */
export function RewardsCard({ member }: { member: MemberProfile }) {
  const { t } = useLocale();
  const language = useAppSelector(selectLanguage);
  const { currentTier, currentTierLevel, numNivaroNights = 0, numTessaroNights = 0, pointsInfo } = member;
  const value = [styles.value, { color: getTierColor(currentTier?.tierCode, currentTierLevel) }];
  const awards = [
    { name: 'free', nights: numNivaroNights },
    { name: 'discounted', nights: numTessaroNights },
  ];
  return (
    <View style={styles.card} testID="rewards-card-container">
      <View accessible style={styles.points}>
        <ZANDText style={value} testID="rewards-card-points-value">
          {formatPointsString(language, pointsInfo?.available ?? 0)}
        </ZANDText>
        <ZANDText style={styles.label} testID="rewards-card-points-label">
          {t('common.rewardsPoints')}
        </ZANDText>
      </View>
      <View style={styles.awards}>
        {awards.map(({ name, nights }) => (
          <View accessible key={name} style={styles.award} testID={`rewards-card-${name}-nights-box`}>
            <ZANDText style={value} testID={`rewards-card-${name}-nights-value`}>
              {writeNights(nights)}
            </ZANDText>
            <ZANDText style={[styles.label, styles.centred]} testID={`rewards-card-${name}-nights-label`}>
              {`${t(`common.${name}`)}\n${t(nights === 1 ? 'common.night' : 'common.nights')}`}
            </ZANDText>
          </View>
        ))}
      </View>
    </View>
  );
}

const { color, cornerRadius, shadows, spacing, typography } = theme;

const styles = StyleSheet.create({
  card: {
    ...shadows.md,
    alignItems: 'center',
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing.sm,
    padding: spacing.md,
  },
  // Takes what is free beside the nights. Where many points leave them no room, they fill a line of their own.
  points: { flexGrow: 1000, gap: spacing.xs },
  awards: { flexDirection: 'row', flexGrow: 1, gap: spacing.sm },
  value: { ...typography.fonts.bold.normal, fontSize: typography.fontSizes['2xxl'], lineHeight: 30 },
  label: {
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.md,
    lineHeight: 16,
  },
  centred: { textAlign: 'center' },
  award: {
    alignItems: 'center',
    backgroundColor: color.background.default.subtle,
    borderRadius: cornerRadius.md,
    flexGrow: 1,
    gap: spacing.xs,
    minWidth: 84,
    padding: spacing.sm,
  },
});
