/*
 * Lays out the page for redeeming points: a header, a stack of two cards for free and discounted
 * nights with blocks before and after it, and a sheet for one partner's deal. Page content, deals
 * and sign-in come from useRedeemPointsScreen, the cards' props from two section hooks, and the
 * sheet's ref and chosen deal from usePartnerDeals. A press on a deal's card hands that deal to
 * openDeal; the overlay shows whatever selectedDeal holds and runs forgetDeal when it closes. The
 * overlay stands beside the stacking sections, not inside them.
 */
import { DiscoverPlacesCarousel } from '@/components/DiscoverPlacesCarousel/DiscoverPlacesCarousel';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { RewardsHeader } from '../shared/blocks/RewardsHeader';
import { RewardsHero } from '../shared/blocks/RewardsHero';
import { RewardsNextSteps } from '../shared/blocks/RewardsNextSteps';
import { type StackingCardSection, StackingCardSections } from '../shared/stackingCards/StackingCardSections';
import { MoreWaysToRedeemSection } from './moreWays/MoreWaysToRedeemSection';
import { PartnerDetailOverlay } from './partner/PartnerDetailOverlay';
import { usePartnerDeals } from './partner/usePartnerDeals';
import { RedeemForStaysSection } from './RedeemForStaysSection';
import { RedeemPointsIds } from './RedeemPointsIds';
import { createRedeemPointsButtonClickEvent } from './redeemPointsEvents';
import { SectionContentCardBody } from './tiers/SectionContentCardBody';
import { SectionContentCardHeader } from './tiers/SectionContentCardHeader';
import {
  type RedeemSectionProps,
  useDiscountedNightsSectionProps,
  useFreeNightsSectionProps,
} from './tiers/useRedeemSectionProps';
import { useRedeemPointsScreen } from './useRedeemPointsScreen';

/**
 * Takes the title out for the header and spreads the rest into the body. The testID reaches both,
 * because it is read from `body` and not pulled out of it.
 */
const createSection = (key: string, { title, ...body }: RedeemSectionProps): StackingCardSection => ({
  key,
  header: <SectionContentCardHeader testID={body.testID} title={title} />,
  content: <SectionContentCardBody {...body} />,
});

/** What points are good for: nights, and what partners give. */
export function RedeemPointsScreen() {
  const { t } = useLocale();
  // startSignIn is called here with the page's title and the button's label, while
  // RewardsNextSteps gets the function itself and supplies its own arguments.
  const { isAuthenticated, content, deals, startSignIn, reportPlacePress } = useRedeemPointsScreen();
  // The deals, both kinds of night and the deal cards get this one isAuthenticated value, so a
  // single render doesn't mix a guest's view with a member's.
  const { overlay, selectedDeal, openDeal, forgetDeal, reportCtaPress } = usePartnerDeals(isAuthenticated);
  const freeNights = useFreeNightsSectionProps(isAuthenticated);
  const discountedNights = useDiscountedNightsSectionProps(isAuthenticated);
  const { navTitle, headline, subtext, heroImage, discoverPlaces } = content;
  // The optional blocks test `length > 0` and not the bare length: `false` renders nothing,
  // whereas a bare 0 would be text outside a Text element, which React Native rejects.
  return (
    <>
      <RewardsHeader onSignInPress={() => startSignIn(navTitle, t('common.signIn'))} title={navTitle} />
      <StackingCardSections
        lastSectionAttached
        leading={
          <>
            <RewardsHero
              backgroundImageSource={heroImage}
              headline={headline}
              subtext={subtext}
              testID={RedeemPointsIds.redeemPointsHero}
            />
            <RedeemForStaysSection />
          </>
        }
        peekHeight={theme.spacing['6xl']}
        sections={[createSection('free-nights', freeNights), createSection('discounted-nights', discountedNights)]}
        testID={RedeemPointsIds.redeemPointsScreen}
        trailing={
          <>
            {discoverPlaces.length > 0 && (
              <DiscoverPlacesCarousel
                isInColumn
                items={discoverPlaces}
                onCardPress={reportPlacePress}
                testID={RedeemPointsIds.redeemPointsDiscoverPlacesCarousel}
              />
            )}
            {deals.length > 0 && (
              <MoreWaysToRedeemSection
                isAuthenticated={isAuthenticated}
                items={deals}
                onLearnMorePress={openDeal}
                title={t('redeemPoints.moreWaysToRedeemSectionTitle')}
              />
            )}
            <RewardsNextSteps
              backgroundImageSource={heroImage}
              createButtonClickEvent={createRedeemPointsButtonClickEvent}
              footerTestID={RedeemPointsIds.redeemPointsFooter}
              links={[
                { to: 'earnPoints', testID: RedeemPointsIds.redeemRelatedEarnPoints },
                { to: 'memberLevels', testID: RedeemPointsIds.redeemRelatedMemberLevels },
              ]}
              linksTestID={RedeemPointsIds.redeemPointsRelatedLinks}
              onSignInPress={startSignIn}
              page="redeemPoints"
            />
          </>
        }
      />
      <PartnerDetailOverlay item={selectedDeal} onClose={forgetDeal} onCtaPress={reportCtaPress} ref={overlay} />
    </>
  );
}
