/*
 * Fills the hero with a headline and a message chosen by level, where no next level is left to
 * count towards. Titanium has its own pair of texts and no count; any other level gets the diamond
 * headline, the rollover message and its nights. The caller's children come last, below whatever
 * the level shows.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { useMemberProfileData } from '../useMemberProfileData';
import { AccountHeroIds } from './AccountHeroIds';
import { NightsCount } from './NightsCount';

/** The nights of the highest level that can be earned, for members of whom the service tells none. */
const USUAL_NIGHTS = 40;

/** For members who have no higher level to earn. */
export function TopTierHeroContent({ children }: { children: ReactNode }) {
  const { t } = useLocale();
  const { currentLevel, currentNights, requiredNights } = useMemberProfileData();
  const isTitanium = currentLevel === 'titanium';
  // The level comes in lower case, so 'diamond' is written 'Diamond' in the headline.
  const tierName = currentLevel.charAt(0).toUpperCase() + currentLevel.slice(1);
  // The usual number steps in only when both figures are 0, which then read 40 of 40. With 45
  // nights and none required, the nights serve as the goal too, 45 of 45, while 12 of 40 stays as
  // it is.
  const nights = currentNights || requiredNights ? currentNights : USUAL_NIGHTS;
  return (
    <View style={styles.content} testID={AccountHeroIds.topTierContainer}>
      <ZANDText style={[styles.text, styles.headline]} testID={AccountHeroIds.topTierHeadline}>
        {t(`account.hero.topTier.${isTitanium ? 'titaniumHeadline' : 'diamondHeadline'}`, { tierName })}
      </ZANDText>
      <ZANDText style={styles.text} testID={AccountHeroIds.topTierMessage}>
        {t(`account.hero.topTier.${isTitanium ? 'titaniumMessage' : 'rolloverMessage'}`)}
      </ZANDText>
      {!isTitanium && <NightsCount nights={nights} of={requiredNights || nights} unit={t('common.nights')} />}
      {children}
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: spacing.sm,
    maxWidth: 360,
    paddingBottom: spacing['5xl'],
  },
  text: {
    color: color.foreground.default.primaryInverted,
    ...typography.text.body,
    textAlign: 'center',
  },
  headline: typography.text.headingLarge,
});
