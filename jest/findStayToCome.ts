import { loyaltyService } from '@/services/loyaltyService';
import type { Reservation } from '@/services/reservations/types';

/** One that the member may change and cancel. Their list doesn't tell which may be. */
export async function findStayToCome(): Promise<Reservation> {
  const { body } = await loyaltyService.getMemberReservations();
  const [stay] = ('reservations' in body && body.reservations.future) || [];
  if (!stay) throw new Error('This member has no stay to come');
  return stay;
}
