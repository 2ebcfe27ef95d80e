import type { ModifyReservationRequest } from '@/services/reservations/types';
import {
  type OpenChange,
  type OpenOrder,
  type OrderedStay,
  selectCanceledNumbers,
  selectOpenChanges,
  setOpenChanges,
} from '@/store/slices/ordersSlice';
import { store } from '@/store/store';

import { isRecentlySent, nameChange } from './orderedStay';

/** They outlive the screen and the app: a guest may come back to try again, and a change may add rooms. */
export const readChanges = (): OpenChange[] => selectOpenChanges(store.getState()).filter(isRecentlySent);

export const keepChanges = (changes: OpenChange[]) => void store.dispatch(setOpenChanges(changes));

/** In place of what was known of it. */
export const keepChange = (change: OpenChange) =>
  keepChanges([...readChanges().filter(({ wish }) => wish !== change.wish), change]);

/** Those of one stay that have no answer yet. */
export const findChanges = (confirmation: string): OpenChange[] =>
  readChanges().filter(
    ({ wish, id }) => id !== '' && wish.toUpperCase().startsWith(`${confirmation.trim().toUpperCase()} `),
  );

/**
 * Whether a stay may have a new number, because the answer to its change was lost. That its old one is canceled, or unknown,
 * tells nothing then, unless it was canceled on this phone.
 */
export const mayHaveNewNumber = (confirmation: string): boolean =>
  findChanges(confirmation).some(({ isLost }) => isLost) &&
  !selectCanceledNumbers(store.getState()).includes(confirmation);

/** It is certain now what became of the change. */
export const closeChange = (wish: OrderedStay['wish']) =>
  keepChanges(readChanges().filter((change) => change.wish !== wish));

/**
 * The change was made. What the answers to the stay's other ones would tell is over: the same again is a new change. Only the
 * rooms that they may have added still count.
 */
export function settleChange(request: ModifyReservationRequest) {
  closeChange(nameChange(request));
  const others = findChanges(request.confirmation);
  keepChanges(readChanges().map((change) => (others.includes(change) ? { ...change, id: '' } : change)));
}

/** The rooms that changes may have added, as orders. */
export const listAddedRooms = (): OpenOrder[] =>
  readChanges().flatMap(({ id, isLost, sentOn, added }) =>
    added ? [{ ...added, id, sentOn, isHold: false, isUntouched: !isLost }] : [],
  );
