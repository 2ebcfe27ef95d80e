/*
 * Puts the levels page together: a header, then a stack of card sections with a hero before them
 * and the status match and next steps after them. One hook supplies the content, images, cards and
 * the sign-in action, and this component turns each card into a header and a body for the stack.
 * Presses on perk details are reported here, while the body opens the address itself.
 */
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { RewardsHeader } from '../shared/blocks/RewardsHeader';
import { RewardsHero } from '../shared/blocks/RewardsHero';
import { RewardsNextSteps } from '../shared/blocks/RewardsNextSteps';
import { StackingCardSections } from '../shared/stackingCards/StackingCardSections';
import { createMemberLevelsButtonClickEvent, createMemberLevelsLinkClickEvent } from './memberLevelsEvents';
import { MemberLevelsIds } from './MemberLevelsIds';
import { PerksCardBody } from './perks/PerksCardBody';
import { PERKS_HEADER_PEEK, PerksCardHeader } from './perks/PerksCardHeader';
import { StatusMatchSection } from './StatusMatchSection';
import { useMemberLevelsScreen } from './useMemberLevelsScreen';

/** What each level of the programme brings. */
export function MemberLevelsScreen() {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  // The same startSignIn serves two places: the header calls it with the page title, and the
  // closing block gets it to call with words of its own.
  const { content, heroImage, statusMatchImage, perksCards, startSignIn } = useMemberLevelsScreen();
  // Also reported as the header text when the sign-in button at the top is pressed.
  const title = t('memberLevels.navTitle');
  // Used as the visible label and in the event, so the two can't drift apart. A perk without an
  // address would be reported with an empty string.
  const linkText = t('memberLevels.perks.seeDetails');
  // Each card's testID is also its section key, so it must be unique. It and the items are taken
  // out, and the remaining fields go to the card's header.
  return (
    <>
      <RewardsHeader onSignInPress={() => startSignIn(title, t('common.signIn'))} title={title} />
      <StackingCardSections
        headerPeek={PERKS_HEADER_PEEK}
        lastSectionAttached
        leading={
          <>
            <RewardsHero
              backgroundImageSource={heroImage}
              headline={content.headline}
              subtext={content.subtext}
              testID={MemberLevelsIds.memberLevelsHero}
            />
            <View style={styles.gap} />
          </>
        }
        sections={perksCards.map(({ testID, items, ...header }) => ({
          key: testID,
          header: <PerksCardHeader {...header} testID={`${testID}-header`} />,
          content: (
            <PerksCardBody
              items={items}
              onSeeDetailsPress={({ title: headerText, detailsUrl: linkUrl = '' }) =>
                dispatchEvent(createMemberLevelsLinkClickEvent({ headerText, linkText, linkUrl }))
              }
              seeDetailsLabel={linkText}
              testID={testID}
            />
          ),
        }))}
        testID={MemberLevelsIds.memberLevelsScreen}
        trailing={
          <>
            <StatusMatchSection content={content} imageSource={statusMatchImage} />
            <RewardsNextSteps
              backgroundImageSource={heroImage}
              createButtonClickEvent={createMemberLevelsButtonClickEvent}
              footerTestID={MemberLevelsIds.memberLevelsPromoFooter}
              invitation={content.claimPerks}
              links={[
                { to: 'earnPoints', testID: 'earnAndRedeem-earn-points' },
                { to: 'redeemPoints', testID: 'earnAndRedeem-redeem-points' },
              ]}
              linksTestID={MemberLevelsIds.earnAndRedeemSection}
              onSignInPress={startSignIn}
              page="memberLevels"
            />
          </>
        }
      />
    </>
  );
}

/**
 * An empty view of this height keeps the hero apart from the first card.
 */
const styles = StyleSheet.create({ gap: { height: theme.spacing['2xl'] } });
