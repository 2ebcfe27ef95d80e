/*
 * Draws a scrolling page under a header that stays in place: a hero with perks and buttons, two
 * points carousels, a banner, the brands with a closing section, and a footer for guests. What
 * editors can change comes from one content object, whose blocks and cards are handed down to the
 * sections, while the three topic carousels also get the topic that supplies the app's own cards
 * and texts. Presses come back through the callbacks of a single actions object. The sign-in state
 * decides whether the hero and the footer invite people to join.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAuthState } from '@/auth/useAuthState';
import { useMemberData } from '@/auth/member/useMemberData';
import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import { theme } from '@/components/theme/theme';

import { RewardsHeader } from '../shared/blocks/RewardsHeader';
import { ExploreDiscoverMoreSection } from './cards/ExploreDiscoverMoreSection';
import { ExploreRewardsCarousel } from './cards/ExploreRewardsCarousel';
import { brandsTopic, earnTopic, redeemTopic } from './cards/topics';
import { ZandoroRewardsCorviaPromoBanner } from './corvia/ZandoroRewardsCorviaPromoBanner';
import { ExploreIds } from './ExploreIds';
import { GuestFooter } from './GuestFooter';
import { ExploreHero } from './hero/ExploreHero';
import { HeroActions } from './hero/HeroActions';
import { ExploreMemberPerksCarousel } from './perks/ExploreMemberPerksCarousel';
import { useExploreActions } from './useExploreActions';
import { useExploreContent } from './useExploreContent';

/** The programme's own magazine: what it brings at every level, and all ways on from here. */
export function ExploreZandoroRewardsScreen() {
  // Decides both the hero's join callback and the whole guest footer, so the two change together
  // when someone signs in or out.
  const { isAuthenticated } = useAuthState();
  // The current tier may be missing; the perks carousel then gets an undefined tier code.
  const { memberProfile } = useMemberData();
  // While this waits, the scroll view isn't mounted at all and the spinner takes its place below
  // the header. Single blocks may still be null afterwards: the topic sections and the guest
  // footer accept that and fall back on the app's own texts.
  const { content, isWaiting } = useExploreContent();
  // Signing in is one callback for header and footer, but joining has two: one for the hero,
  // another for the footer.
  const actions = useExploreActions();
  return (
    <View style={styles.screen}>
      <RewardsHeader onSignInPress={actions.startSignIn} title="" />
      {isWaiting ? (
        <FullscreenLoadingSpinner />
      ) : (
        <ScrollView nestedScrollEnabled testID={ExploreIds.exploreZandoroRewardsScreen}>
          <ExploreHero card={content.hero}>
            <ExploreMemberPerksCarousel
              activeTierCode={memberProfile.currentTier?.tierCode}
              activeTierLevel={memberProfile.currentTierLevel}
              cmsData={content.perksCarousel}
              testID={ExploreIds.exploreZrMemberPerksCarousel}
            />
            <HeroActions
              card={content.hero}
              onJoinPress={isAuthenticated ? undefined : actions.joinForFree}
              onSeeAllPress={actions.seeAllLevelPerks}
            />
          </ExploreHero>
          <View style={styles.section}>
            <ExploreRewardsCarousel
              block={content.earnPoints}
              testID={ExploreIds.exploreZrEarnPointsCarousel}
              topic={earnTopic}
            />
            <ExploreRewardsCarousel
              block={content.redeemPoints}
              testID={ExploreIds.exploreZrRedeemPointsCarousel}
              topic={redeemTopic}
            />
          </View>
          <ZandoroRewardsCorviaPromoBanner card={content.becomeCorviaCard} />
          <View style={styles.section}>
            <ExploreRewardsCarousel
              block={content.ourBrandsSection}
              testID={ExploreIds.exploreZrOurBrandsCarousel}
              topic={brandsTopic}
            />
            <ExploreDiscoverMoreSection block={content.discoverMoreSection} testID={ExploreIds.exploreZrDiscoverMore} />
          </View>
          {!isAuthenticated && (
            <GuestFooter
              card={content.claimPerksCard}
              onJoinPress={actions.joinToday}
              onSignInPress={actions.startSignIn}
            />
          )}
        </ScrollView>
      )}
    </View>
  );
}

const { color, spacing } = theme;

/**
 * Sections have no side padding of their own, because the carousels in them run to the screen's
 * edge and indent their titles and slides themselves.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.lightest, flex: 1 },
  section: { gap: spacing['2xl'], paddingVertical: spacing['3xl'] },
});
