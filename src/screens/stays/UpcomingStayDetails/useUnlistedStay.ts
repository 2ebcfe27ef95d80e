import { useMemo } from 'react';

import { useMemberData } from '@/auth/member/useMemberData';
import { buildReservationFromRetrieveResponse } from '@/booking/stays/buildReservationFromRetrieveResponse';
import { useRetrieveReservation } from '@/booking/stays/useRetrieveReservation';
import { Screens } from '@/navigation/screens';

import { getStayPage } from '../shared/getStayPage';

/**
 * A stay that stands, though the member's lists lack it: they name some late, and never one that was booked before the
 * sign-in. It is looked up with the member's own name. Without a number nothing is.
 */
export function useUnlistedStay(confirmation: string) {
  const { memberProfile, isLoading: isProfileLoading, refetch } = useMemberData();
  const { firstName = '', lastName = '' } = memberProfile;
  const lookup = useRetrieveReservation({ confirmation, firstName, lastName });
  const answer = confirmation ? lookup.reservation : undefined;
  const stay = useMemo(
    () => answer?.retrieve && buildReservationFromRetrieveResponse(answer, { confirmation, firstName, lastName }),
    [answer, confirmation, firstName, lastName],
  );
  const isLoading = confirmation !== '' && !stay && (isProfileLoading || lookup.isFetching);
  return {
    reservation: stay && getStayPage(stay) === Screens.UpcomingStayDetails ? stay : undefined,
    isLoading,
    /** Nobody could say whether there is such a stay. */
    hasFailed: confirmation !== '' && !answer && !isLoading,
    retry: () => void (firstName && lastName ? lookup.fetchReservation() : refetch()),
  };
}
