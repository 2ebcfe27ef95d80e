import { useMemberData } from '@/auth/member/useMemberData';
import { hasCredentials } from '@/auth/useAuthState';
import type { RoomTypeGroup } from '@/booking/property/roomTypeGroups';
import { isCorviaRate } from '@/booking/rates/ratePlanKinds';
import { useAppSelector } from '@/store/hooks';

/**
 * Only a booking begins the subscription. So whoever changes a stay isn't offered its rate without it; guests are, and
 * sign in before they take it.
 */
export function useRoomsForChange(rooms: RoomTypeGroup[], isChangingStay: boolean): RoomTypeGroup[] {
  const isMember = useAppSelector(({ auth }) => hasCredentials(auth));
  const { isZandoroRewardsCorvia: isSubscriber } = useMemberData();
  if (!isChangingStay || !isMember || isSubscriber) return rooms;
  return rooms.map((room) => ({
    ...room,
    rates: room.rates.filter(({ ratePlanCode }) => !isCorviaRate(ratePlanCode)),
  }));
}
