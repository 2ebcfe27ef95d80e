import { useState } from 'react';

import { store } from '@/store/store';

/** The booking as it was when the page opened: what a guest chooses afterwards is no part of this stay. */
export function useBookingSnapshot() {
  const [booking] = useState(() => store.getState().booking);
  return booking;
}
