/*
 * Stacks a text link and, when there is a handler for it, a white button. The parent decides what
 * both presses do; this component adds the labels, the test IDs and the layout.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';
import type { ScreenCard } from '@/content/types';

import { ExploreIds } from '../ExploreIds';
import { WhiteButton } from '../WhiteButton';

interface HeroActionsProps {
  /**
   * Read for the two labels alone. Addresses on its calls to action aren't followed, since the
   * presses go to the handlers.
   */
  card: ScreenCard | null;
  onSeeAllPress: () => void;
  /** Guests can join. */
  onJoinPress?: () => void;
}

export function HeroActions({ card, onSeeAllPress, onJoinPress }: HeroActionsProps) {
  const { t } = useLocale();
  return (
    <View style={styles.actions}>
      <ZANDTextLink
        accessibilityRole="link"
        containerStyle={styles.link}
        label={card?.primaryCta?.title?.plaintext ?? t('exploreZandoroRewards.seeAllLevelPerks')}
        onPress={onSeeAllPress}
        testID={ExploreIds.exploreZrSeeAllLevelPerks}
        textColor={theme.color.foreground.brand.linkInverted}
      />
      {onJoinPress && (
        <WhiteButton
          label={card?.secondaryCta?.title?.plaintext ?? t('footer.ctaButtons.joinForFree')}
          onPress={onJoinPress}
          testID={ExploreIds.exploreZrPrimaryCta}
        />
      )}
    </View>
  );
}

const { spacing } = theme;

/**
 * The link's minimum height keeps a touch target of 44 points around a short line of text.
 */
const styles = StyleSheet.create({
  actions: { alignItems: 'center', gap: spacing.md, paddingHorizontal: spacing.base },
  link: { minHeight: 44 },
});
