/*
 * Fills the shared rewards footer with a headline and two buttons for guests, taking each text
 * from the editors' card or else from the app's translations.
 */
import type { ScreenCard } from '@/content/types';
import { useLocale } from '@/content/useLocale';

import { RewardsFooter } from '../shared/blocks/RewardsFooter';
import { ExploreIds } from './ExploreIds';

interface GuestFooterProps {
  card: ScreenCard | null;
  onJoinPress: () => void;
  onSignInPress: () => void;
}

/** Members have nothing left to claim. */
export function GuestFooter({ card, onJoinPress, onSignInPress }: GuestFooterProps) {
  const { t } = useLocale();
  // Editors can change the words but not the steps, which come from the props. A null card gives
  // the app's three texts; an empty string from editors is kept, since ?? replaces just null and
  // undefined.
  const content = {
    headline: card?.title?.plaintext ?? t('footer.headers.exploreZandoroRewards.unauthenticated'),
    primaryCta: {
      label: card?.primaryCta?.title?.plaintext ?? t('footer.ctaButtons.joinToday'),
      onPress: onJoinPress,
    },
    secondaryCta: {
      label: card?.secondaryCta?.title?.plaintext ?? t('footer.ctaButtons.signIn'),
      onPress: onSignInPress,
    },
  };
  return (
    <RewardsFooter
      authenticatedContent={content}
      isAuthenticated={false}
      testID={ExploreIds.exploreZrRewardsFooter}
      unauthenticatedContent={content}
    />
  );
}
