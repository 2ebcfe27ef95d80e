/*
 * Lays out the page on earning points: a fixed header, then a scroll view with hero, stays,
 * places, purchase options and next steps, and a sheet that explains qualified stays. Most texts
 * come from one content hook, and the sections get them as props. Header and footer share one
 * sign-in starter. Presses are reported by events that are dispatched here or whose creators are
 * handed down.
 */
import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { DiscoverPlacesCarousel } from '@/components/DiscoverPlacesCarousel/DiscoverPlacesCarousel';
import { theme } from '@/components/theme/theme';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig } from '@/store/slices/appSlice';

import { RewardsHeader } from '../shared/blocks/RewardsHeader';
import { RewardsHero } from '../shared/blocks/RewardsHero';
import { RewardsNextSteps } from '../shared/blocks/RewardsNextSteps';
import { useStartSignIn } from '../shared/blocks/useStartSignIn';
import { useGetEarnPointsContent } from './content/useGetEarnPointsContent';
import {
  createEarnPointsButtonClickEvent,
  createEarnPointsCardClickEvent,
  createEarnPointsCardDirectionEvent,
  createEarnPointsLinkClickEvent,
  createEarnPointsSignInClickEvent,
} from './earnPointsEvents';
import { EarnPointsIds } from './EarnPointsIds';
import { PurchasePointsSection } from './options/PurchasePointsSection';
import { EarnForStaysSection } from './stays/EarnForStaysSection';
import { QualifiedStaysBottomSheet } from './stays/QualifiedStaysBottomSheet';

/** Tells guests and members how points are earned. */
export function EarnPointsScreen() {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const { aemEndpoint } = useAppSelector(selectEnvironmentConfig);
  // Used below without a check, so the hook must give content from the first render on, also while
  // loading or after a failure. An empty `discoverPlaces` or `earnOptions` leaves out its whole
  // section, title included.
  const { data: content, isLoading } = useGetEarnPointsContent();
  // The placeholder during loading is a full window high, so what follows it starts out of view
  // and does not visibly jump when the offers arrive.
  const { height } = useWindowDimensions();
  // Takes the creator of the click event here, and the headline and link text when called. The
  // header wraps it to pass its own texts, while the footer gets the function itself.
  const startSignIn = useStartSignIn(createEarnPointsSignInClickEvent);
  // Null until the sheet has mounted, hence the optional call when it is opened.
  const sheet = useRef<BottomSheetModal>(null);
  const { heroImage } = content;
  // A string is an address to be resolved against the environment's endpoint; any other value is
  // already a source and passes unchanged. The result serves both the hero and the next steps.
  const picture = typeof heroImage === 'string' ? resolveAssetUrl(heroImage, aemEndpoint) : heroImage;

  // Runs when the link in the stays section is pressed. It opens a sheet on this screen instead of
  // navigating, but is reported as a link click, with an address taken from the texts.
  const explainQualifiedStays = () => {
    // The common start of the keys: the link's text, for one, is
    // 'earnPoints.earnForStays.qualifiedStayLink'.
    const texts = 'earnPoints.earnForStays';
    dispatchEvent(
      createEarnPointsLinkClickEvent({
        headerText: t(`${texts}.qualifiedStaysCardTitle`),
        linkText: t(`${texts}.qualifiedStayLink`),
        linkUrl: t(`${texts}.qualifiedStayLinkUrl`),
      }),
    );
    // The sheet is rendered beside the scroll view, not in it, so it does not move with the
    // content.
    sheet.current?.present();
  };
  return (
    <View style={styles.screen}>
      <RewardsHeader onSignInPress={() => startSignIn(content.navTitle, t('common.signIn'))} title={content.navTitle} />
      <ScrollView testID={EarnPointsIds.earnPointsScreen}>
        <RewardsHero
          backgroundImageSource={picture}
          headline={content.headline}
          subtext={content.subtext}
          testID={EarnPointsIds.earnPointsHero}
        />
        <EarnForStaysSection onQualifiedStayLinkPress={explainQualifiedStays} />
        {/* In the offers' place, which would push away the buttons below them. */}
        {isLoading && <View style={{ height }} />}
        {content.discoverPlaces.length > 0 && (
          <DiscoverPlacesCarousel
            isInColumn
            items={content.discoverPlaces}
            onCardPress={({ title = '', linkUrl = '' }) =>
              dispatchEvent(createEarnPointsCardClickEvent({ cardText: title, cardUrl: linkUrl }))
            }
            onSlideChange={(direction) => dispatchEvent(createEarnPointsCardDirectionEvent(direction))}
            testID={EarnPointsIds.earnPointsDiscoverPlacesCarousel}
          />
        )}
        {content.earnOptions.length > 0 && (
          <PurchasePointsSection items={content.earnOptions} title={content.earnOptionsSectionTitle} />
        )}
        <RewardsNextSteps
          backgroundImageSource={picture}
          createButtonClickEvent={createEarnPointsButtonClickEvent}
          footerTestID={EarnPointsIds.earnPointsFooter}
          links={[
            { to: 'redeemPoints', testID: EarnPointsIds.earnRelatedRedeemPoints },
            { to: 'memberLevels', testID: EarnPointsIds.earnRelatedMemberLevels },
          ]}
          linksTestID={EarnPointsIds.earnPointsRelatedLinks}
          onSignInPress={startSignIn}
          page="earnPoints"
        />
      </ScrollView>
      <QualifiedStaysBottomSheet ref={sheet} />
    </View>
  );
}

/**
 * `flex: 1` holds the page to the space it is given, so the content scrolls beneath a header that
 * stays in place.
 */
const styles = StyleSheet.create({ screen: { backgroundColor: theme.color.background.default.subtle, flex: 1 } });
