import { updateGuestInformation } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';
import type { GuestForm, GuestInformation } from '@/store/types/guest';

type TypedFields = Pick<GuestInformation, keyof GuestForm | 'specialRequests'>;

const PAUSE_MS = 300;

let waiting: TypedFields = {};
let timer: ReturnType<typeof setTimeout> | undefined;

/** Stores what was typed until now. To be called before the guest's data are read for good. */
export function flushGuestFields() {
  clearTimeout(timer);
  if (Object.keys(waiting).length > 0) store.dispatch(updateGuestInformation(waiting));
  waiting = {};
}

/** Stores a field when the typing pauses: a key costs no more than its letter. */
export function storeGuestFieldSoon(field: keyof TypedFields, value: string) {
  waiting[field] = value;
  clearTimeout(timer);
  timer = setTimeout(flushGuestFields, PAUSE_MS);
}
