import { useIsZRParticipant } from '@/content/appConfig/useIsZRParticipant';
import { useAppSelector } from '@/store/hooks';
import { selectBookWithPoints, selectRoomCount } from '@/store/slices/bookingSlice';

/** Whether a hotel's prices are those in points: the guest wants them, for one room, and the brand takes points. */
export function useBookWithPoints(brand: string | null | undefined): boolean {
  const isWanted = useAppSelector(selectBookWithPoints);
  const hasOneRoom = useAppSelector(selectRoomCount) <= 1;
  return useIsZRParticipant(brand) && isWanted && hasOneRoom;
}
