import { useQuery } from '@tanstack/react-query';

import { getMemberReservationsQuery } from '@/auth/member/memberReservationsQuery';
import { useReadyMember } from '@/auth/member/useReadyMember';
import type {
  MemberReservationsBody,
  MemberReservationsResponse,
  ReservationLists,
} from '@/services/reservations/types';

import { useToday } from '../dates/useCalendarDay';
import { getInStayReservations } from './reservationLists';

const noReservations: Required<ReservationLists> = { all: [], past: [], future: [], cancelled: [], current: [] };

/** A member without reservations gets a body of another shape. */
const getBody = (answer: MemberReservationsResponse | undefined): Partial<MemberReservationsBody> =>
  answer && 'reservations' in answer.body ? answer.body : {};

/** The signed-in member's stays. */
export function useGetMemberReservations() {
  const { memberNumber, isReady } = useReadyMember();
  const { data, isLoading, isError, isPaused, refetch } = useQuery({
    ...getMemberReservationsQuery(memberNumber),
    enabled: isReady,
  });
  const { reservations, property } = getBody(data);
  const today = useToday();
  const inStays = getInStayReservations(reservations ?? noReservations, today);
  return {
    data: data ?? null,
    reservations: reservations ?? noReservations,
    /** By brand and hotel code, joined. */
    properties: property,
    isLoading,
    /** Nothing is known of the member's stays: say so, not that there are none. */
    hasFailed: data === undefined && (isError || isPaused),
    retry: () => void refetch(),
    inStays,
    hasActiveReservations: inStays.length > 0,
  };
}
