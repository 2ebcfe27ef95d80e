/*
 * Gathers what the page's buttons do into one object of four handlers. Joining and opening the
 * levels first send an event and then navigate, while signing in is left to a shared hook that is
 * told how to build its event.
 */
import { useNavigation } from '@react-navigation/native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import { useNavigateToEnrollment } from '@/screens/member/shared/useNavigateToEnrollment';

import { useStartSignIn } from '../shared/blocks/useStartSignIn';
import {
  ABOUT_ZR_BASE_URL,
  createAboutZrButtonClickDataEvent,
  createAboutZrSignInClickDataEvent,
  createAboutZrSubNavigationClickDataEvent,
} from './exploreZandoroRewardsEvents';

/** The page's own buttons. Each press is reported in the app's words, whatever editors have written there. */
export function useExploreActions() {
  const { t } = useLocale();
  const { navigate } = useNavigation();
  const { dispatchEvent } = useAnalytics();
  const navigateToEnrollment = useNavigateToEnrollment();
  // Takes the header alone, since the event creator writes the link text itself.
  const startSignIn = useStartSignIn(({ headerText }) =>
    createAboutZrSignInClickDataEvent(headerText, ABOUT_ZR_BASE_URL),
  );
  // Shared by startSignIn and joinToday, so both report the same header.
  const guestHeadline = t('footer.headers.exploreZandoroRewards.unauthenticated');

  // Both join buttons lead to the same place and differ only in the words reported. The base
  // address stands in for a target, as enrollment is a screen of the app.
  const join = (headerText: string, buttonText: string) => {
    dispatchEvent(createAboutZrButtonClickDataEvent({ headerText, buttonText, buttonUrl: ABOUT_ZR_BASE_URL }));
    navigateToEnrollment(undefined, { autoSignInAfterEnrollment: false });
  };
  return {
    startSignIn: () => startSignIn(guestHeadline, t('common.signIn')),
    joinForFree: () => join(t('memberLevels.navTitle'), t('footer.ctaButtons.joinForFree')),
    joinToday: () => join(guestHeadline, t('footer.ctaButtons.joinToday')),
    seeAllLevelPerks: () => {
      dispatchEvent(createAboutZrSubNavigationClickDataEvent(t('exploreZandoroRewards.seeAllLevelPerks')));
      navigate(Screens.MemberLevels);
    },
  };
}
