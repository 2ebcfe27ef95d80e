import { useState } from 'react';

import { useAppStore } from '@/store/hooks';

/** The booking as it was when the page opened: what a guest chooses afterwards is no part of this stay. */
export function useBookingSnapshot() {
  const store = useAppStore();
  const [booking] = useState(() => store.getState().booking);
  return booking;
}
