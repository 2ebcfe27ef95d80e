/*
 * Joins the state of the member's reservations with the reports and actions of one tab, so that a
 * list can be handed a single object. The actions passed to the analytics hook come back wrapped,
 * with the report added before them.
 */
import { useNavigation } from '@react-navigation/native';

import { useCallMemberServices } from '@/auth/member/useCallMemberServices';
import { useGetMemberReservations } from '@/booking/stays/useGetMemberReservations';
import { Screens } from '@/navigation/screens';
import type { StayType } from '@/screens/stays/shared/events/staysEvents';

import { useStaysTabAnalytics } from './useStaysTabAnalytics';

export type StaysTab = ReturnType<typeof useStaysTab>;

/** What the three lists of stays have in common beside their stays. */
export function useStaysTab(stayType: StayType, hasStays: boolean) {
  const navigation = useNavigation();
  const { isLoading, hasFailed, retry } = useGetMemberReservations();
  // A failure is passed on as loading, so that a list that couldn't be fetched isn't reported as
  // empty. The caller still gets the two states apart.
  const analytics = useStaysTabAnalytics({
    stayType,
    hasStays,
    isLoading: isLoading || hasFailed,
    onSearchHotels: () => navigation.navigate(Screens.Tabs, { screen: Screens.Book }),
    onCallMemberServices: useCallMemberServices(),
  });
  return { stayType, isLoading, hasFailed, retry, ...analytics };
}
