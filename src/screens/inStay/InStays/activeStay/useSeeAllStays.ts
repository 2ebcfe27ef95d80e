/*
 * Supplies the press handler that reports the click and then opens a list or lookup screen,
 * depending on whether the store has a user.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';

import {
  createInStayButtonClickEvent,
  inStayAnalyticsHeaders,
  inStayAnalyticsUrls,
} from '@/analytics/events/inStayEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useLocale } from '@/content/useLocale';
import type { MyStaysStackParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/authSlice';

/** Leads members to their lists, and others to where they can look another stay up. */
export function useSeeAllStays() {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const navigation = useNavigation<NavigationProp<MyStaysStackParams>>();
  // Read on each render, so a handler from the latest render follows a sign-in or sign-out that
  // happened while the hub was open.
  const isMember = useAppSelector(selectUser) !== null;
  return () => {
    dispatchEvent(
      createInStayButtonClickEvent({
        headerText: inStayAnalyticsHeaders.lookingForAnotherStay,
        buttonText: t('stays.inStays.seeAllStaysButton'),
        buttonUrl: inStayAnalyticsUrls.seeAllStays,
      }),
    );
    // With pop, a target that is already in the stack is returned to and the screens above it are
    // removed, instead of a second copy being pushed on top.
    navigation.navigate(isMember ? Screens.MyStaysMain : Screens.MyStaysUnauth, undefined, { pop: true });
  };
}
