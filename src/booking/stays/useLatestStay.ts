import { useState } from 'react';

import type { Reservation } from '@/services/reservations/types';

import { updateStay } from './answeredStay';
import { useRetrieveReservation } from './useRetrieveReservation';

/**
 * A stay from a list or a route, and the hotel's own answer about it. As soon as that has come, the dates, party, room and
 * price are the hotel's: the list may be old.
 */
export function useLatestStay<Known extends Reservation | undefined>(known: Known) {
  const [openedAt] = useState(() => Date.now());
  const { answeredAt, ...lookup } = useRetrieveReservation({
    confirmation: known?.confirmationNumber,
    firstName: known?.rooms.firstName,
    lastName: known?.rooms.lastName,
  });
  const answer = lookup.reservation;
  // An answer to an earlier visit may be older than the list.
  const isNew = answeredAt >= openedAt;
  return { lookup, stay: known && answer && isNew ? updateStay(known, answer) : known };
}
