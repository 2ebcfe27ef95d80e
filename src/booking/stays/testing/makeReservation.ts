import type { Reservation } from '@/services/reservations/types';

interface Changes extends Partial<Omit<Reservation, 'rooms'>> {
  rooms?: Partial<Reservation['rooms']>;
}

/** One booked room, as the service tells it. */
export const makeReservation = (confirmationNumber: string, { rooms, ...changes }: Changes = {}): Reservation => ({
  bookingDate: '05/01/2026',
  confirmationNumber,
  itineraryNumber: confirmationNumber,
  status: 'Reserved',
  modifiable: 'N',
  cancellable: 'N',
  ...changes,
  rooms: {
    status: 'Reserved',
    gnr: confirmationNumber,
    cancellationNumber: '',
    checkInDate: '2026-07-01',
    checkOutDate: '2026-07-03',
    propertyCode: '06929',
    brandId: 'TV',
    firstName: 'Greta',
    lastName: 'Winther',
    ...rooms,
  },
});
