/*
 * Draws a half-circle gauge of the nights a member has against those the next level asks for, with
 * the count, the level's name and the caller's children in front of it. The window's width sets
 * the arc's size, and the box is half as high as it is wide because only the upper half of the
 * circle is shown. The arc lies absolutely behind and is hidden from screen readers, which are
 * left with the texts.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { useMemberProfileData } from '../useMemberProfileData';
import { AccountHeroIds } from './AccountHeroIds';
import { NightsCount } from './NightsCount';
import { ProgressArc } from './ProgressArc';

const MARGINS = 100;
/** Smaller, the arc would cut its texts; larger, it would fill a tablet. */
const WIDTHS = { least: 272, most: 360 };

/** The nights on the way to the next level, under their arc. */
export function TierProgress({ children }: { children: ReactNode }) {
  const { t } = useLocale();
  const { currentLevel, currentNights, nextTierName, requiredNights } = useMemberProfileData();
  // A window 390 wide gives 290 and a box 145 high. One of 320 would give 220 and is raised to
  // 272, and a tablet of 768 is held at 360.
  const width = Math.min(Math.max(useWindowDimensions().width - MARGINS, WIDTHS.least), WIDTHS.most);
  // With no required nights the progress is set to 0, since 0 / 0 would hand the arc NaN.
  return (
    <View style={[styles.box, { height: width / 2, width }]} testID={AccountHeroIds.arc}>
      <View aria-hidden style={styles.arc}>
        <ProgressArc
          memberLevel={currentLevel}
          progress={requiredNights > 0 ? currentNights / requiredNights : 0}
          size={width}
        />
      </View>
      <NightsCount nights={currentNights} of={requiredNights} />
      <ZANDText style={styles.tier} testID={AccountHeroIds.tierName}>
        {t('account.tierProgress.nightsToTier', { tierName: nextTierName })}
      </ZANDText>
      {children}
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  // The card below covers the lowest part.
  box: { alignItems: 'center', justifyContent: 'flex-end', overflow: 'hidden', paddingBottom: spacing['3xl'] },
  arc: { left: 0, position: 'absolute', top: 0 },
  tier: {
    color: color.foreground.default.primaryInverted,
    ...typography.text.note,
    textAlign: 'center',
  },
});
