/*
 * Closes a page with links to related pages and a footer. The page's name chooses the translated
 * texts, and the table of pages gives each link its icon and screen. Presses on links and on the
 * footer's main button are reported first and then acted on. Both versions of the footer are built
 * on each render, and RewardsFooter shows the one that fits the sign-in state.
 */
import { useNavigation } from '@react-navigation/native';

import type { ButtonClick } from '@/analytics/events/clickEvents';
import { createEvent } from '@/analytics/events/createEvent';
import type { AnalyticsEvent } from '@/analytics/types';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useAuthState } from '@/auth/useAuthState';
import type { ZANDImageProps } from '@/components/ZANDImage/ZANDImage';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import { useNavigateToEnrollment } from '@/screens/member/shared/useNavigateToEnrollment';

import { RewardsFooter } from './RewardsFooter';
import { RewardsRelatedLinksSection } from './RewardsRelatedLinksSection';

/** The pages that lead to each other. Their texts are named after them. */
const pages = {
  earnPoints: { icon: 'bagEarnPoints', screen: Screens.EarnPoints },
  redeemPoints: { icon: 'bagRedeemPoints', screen: Screens.RedeemPoints },
  memberLevels: { icon: 'carOdometerOutline', screen: Screens.MemberLevels },
} as const;

/**
 * Derived from the table, so a new page there can be linked to at once, but it also needs its
 * texts.
 */
type Page = keyof typeof pages;

interface RewardsNextStepsProps {
  /** Where all this stands. */
  page: Page;
  /**
   * Shown in this order. The list isn't filtered, so the caller leaves out the page it stands on.
   */
  links: readonly { to: Page; testID: string }[];
  linksTestID: string;
  footerTestID: string;
  /** What guests read, if editors have a say in it. */
  invitation?: { headline: string; primaryCtaLabel: string; secondaryCtaLabel: string };
  backgroundImageSource: ZANDImageProps['source'];
  createButtonClickEvent: (button: ButtonClick) => AnalyticsEvent;
  /**
   * Gets the headline and the label of the pressed button, so the caller can tell which texts the
   * guest saw.
   */
  onSignInPress: (headerText: string, linkText: string) => void;
}

/** Ends a page about the programme: its other pages, and the last word. Members book, guests join or sign in. */
export function RewardsNextSteps({
  page,
  links,
  linksTestID,
  footerTestID,
  invitation,
  backgroundImageSource,
  createButtonClickEvent,
  onSignInPress,
}: RewardsNextStepsProps) {
  const { t } = useLocale();
  const { navigate } = useNavigation();
  const { isAuthenticated } = useAuthState();
  const { dispatchEvent } = useAnalytics();
  const navigateToEnrollment = useNavigateToEnrollment();

  // The text depends on both ends of the link: from earnPoints to redeemPoints it is
  // "earnPoints.relatedLinks.redeemPoints". The same label is shown and reported, so the reported
  // value changes with the language.
  const createLink = ({ to, testID }: (typeof links)[number]) => {
    const { icon, screen } = pages[to];
    const label = t(`${page}.relatedLinks.${to}`);
    const onPress = () => {
      dispatchEvent(createEvent('subNavigationSelection', { selectionVariant: label }));
      navigate(screen);
    };
    return { icon, label, onPress, testID };
  };
  // Makes the part that both footers have in common. The button opens a screen of the app and no
  // web address, so buttonUrl is null.
  const invite = (headline: string, label: string, open: () => void) => {
    const onPress = () => {
      dispatchEvent(createButtonClickEvent({ headerText: headline, buttonText: label, buttonUrl: null }));
      open();
    };
    return { headline, primaryCta: { label, onPress } };
  };
  // An invitation replaces all three texts together. There is no fallback for a single one, so an
  // empty label in it stays empty.
  const { headline, primaryCtaLabel, secondaryCtaLabel } = invitation ?? {
    headline: t(`footer.headers.${page}.unauthenticated`),
    primaryCtaLabel: t('footer.ctaButtons.joinForFree'),
    secondaryCtaLabel: t('footer.ctaButtons.signIn'),
  };
  // Only guests get a second button. Its press isn't reported here but handed to onSignInPress
  // with the texts shown.
  return (
    <>
      <RewardsRelatedLinksSection items={links.map(createLink)} testID={linksTestID} />
      <RewardsFooter
        authenticatedContent={invite(t(`footer.headers.${page}.authenticated`), t('footer.ctaButtons.bookAStay'), () =>
          navigate(Screens.Tabs, { screen: Screens.Book }, { pop: true }),
        )}
        backgroundImageSource={backgroundImageSource}
        isAuthenticated={isAuthenticated}
        testID={footerTestID}
        unauthenticatedContent={{
          ...invite(headline, primaryCtaLabel, () => navigateToEnrollment()),
          secondaryCta: { label: secondaryCtaLabel, onPress: () => onSignInPress(headline, secondaryCtaLabel) },
        }}
      />
    </>
  );
}
