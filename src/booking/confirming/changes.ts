import {
  type OpenChange,
  type OpenOrder,
  type OrderedStay,
  selectOpenChanges,
  setOpenChanges,
} from '@/store/slices/ordersSlice';
import { store } from '@/store/store';

import { isRecentlySent } from './orderedStay';

/** They outlive the screen and the app: a guest may come back to try again, and a change may add rooms. */
export const readChanges = (): OpenChange[] => selectOpenChanges(store.getState()).filter(isRecentlySent);

export const keepChanges = (changes: OpenChange[]) => void store.dispatch(setOpenChanges(changes));

/** It is certain now what became of the change. */
export const closeChange = (wish: OrderedStay['wish']) =>
  keepChanges(readChanges().filter((change) => change.wish !== wish));

/** The rooms that changes may have added, as orders. */
export const listAddedRooms = (): OpenOrder[] =>
  readChanges().flatMap(({ id, isLost, sentOn, added }) =>
    added ? [{ ...added, id, sentOn, isHold: false, isUntouched: !isLost }] : [],
  );
