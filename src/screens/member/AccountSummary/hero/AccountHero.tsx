import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { useMemberProfileData } from '../useMemberProfileData';
import { AccountHeroIds } from './AccountHeroIds';
import { HeroBackground } from './HeroBackground';
import { RolloverNightsLink } from './RolloverNightsLink';
import { TierProgress } from './TierProgress';
import { TopTierHeroContent } from './TopTierHeroContent';

/** Greets the member, and shows how far the next level is or that there is none. */
export function AccountHero({ onRolloverNightsPress }: { onRolloverNightsPress: () => void }) {
  const { t } = useLocale();
  const { top } = useSafeAreaInsets();
  const { currentLevel, firstName, hasEarningTier, rolloverNights } = useMemberProfileData();
  const hasReachedLevel = !hasEarningTier && currentLevel !== 'blue';
  const rolloverLink = currentLevel !== 'titanium' && (
    <RolloverNightsLink count={rolloverNights} onPress={onRolloverNightsPress} />
  );
  return (
    <View style={[styles.hero, { paddingTop: top + theme.spacing.base }]} testID={AccountHeroIds.container}>
      <HeroBackground testID={AccountHeroIds.backgroundImage} />
      <ZANDText accessibilityRole="header" style={styles.greeting} testID={AccountHeroIds.greeting}>
        {t('account.hero.greeting', { firstName })}
      </ZANDText>
      {hasEarningTier && <TierProgress>{rolloverLink}</TierProgress>}
      {hasReachedLevel && <TopTierHeroContent>{rolloverLink}</TopTierHeroContent>}
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  hero: {
    alignItems: 'center',
    backgroundColor: color.background.brand.primary,
    gap: spacing.lg,
    minHeight: 160,
    overflow: 'hidden',
    paddingHorizontal: spacing.base,
  },
  greeting: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes['2xxl'],
    lineHeight: 32,
    textAlign: 'center',
  },
});
