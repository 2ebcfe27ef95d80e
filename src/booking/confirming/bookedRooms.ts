import { readDay } from '@/content/dates/writeDay';
import type { ConfirmReservationRequest, RetrievedReservation } from '@/services/reservations/types';
import { type OpenOrder, type OrderedStay, selectCanceledNumbers } from '@/store/slices/ordersSlice';
import { store } from '@/store/store';

import { lookUpStay } from '../stays/lookUpStay';
import { describeDetails } from './orders';

/** Missing are those of which nobody can say anything. */
type BookedRooms = (Partial<RetrievedReservation> | undefined)[];

/** The rooms of an order as the service knows them at this moment. */
export function lookUpRooms(
  { customerFirstName, customerLastName }: ConfirmReservationRequest,
  numbers: readonly string[],
  limitMs?: number,
): Promise<BookedRooms> {
  const guest = { firstName: String(customerFirstName), lastName: String(customerLastName) };
  const canceled = selectCanceledNumbers(store.getState());
  const lookUp = async (confirmation: string) =>
    canceled.includes(confirmation) ? { cancellation: confirmation } : lookUpStay({ confirmation, ...guest }, limitMs);
  return Promise.all(numbers.map(lookUp));
}

/** A day that the service doesn't tell proves nothing. */
const isOther = (day: string | undefined, ordered: string): boolean => ![ordered, ''].includes(readDay(day));

/** Whether what was booked was canceled since, or moved to other nights. */
export const isOver = (rooms: BookedRooms, { checkIn, checkOut }: OrderedStay): boolean =>
  rooms.every((stay) => {
    const [room] = stay?.rooms ?? [];
    return stay?.cancellation || isOther(room?.CheckInDate, checkIn) || isOther(room?.CheckOutDate, checkOut);
  });

/** Whether the hotel has something that the guest has corrected since the first try. */
export function hasFirstDetails(rooms: BookedRooms, first: OpenOrder, request: ConfirmReservationRequest): boolean {
  const corrected = describeDetails(request);
  return rooms.some((stay) => {
    if (!stay?.customer) return false;
    const { customer } = stay;
    const told = describeDetails({
      customerAddress: customer.Address,
      customerCity: customer.City,
      customerStateCode: customer.State,
      customerPostalCode: customer.PostalCode,
      customerCountryCode: customer.Country,
      customerEmail: customer.Email,
      customerPhone: customer.PhoneNumber,
      specialRequests: customer.Comments ?? '',
    });
    return told.some((detail, place) => detail === first.details?.[place] && detail !== corrected[place]);
  });
}
