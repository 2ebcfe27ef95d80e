import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { ScrollView } from 'react-native';

import { isTest } from '@/services/mocks/launchFlags';

const FIRST_SCROLL_DELAY_MS = 100;

export interface CalendarHandle {
  /** Scrolls to the month of a day, "yyyy-MM-dd". */
  scrollToMonth: (day: string) => void;
}

/** Opens the list at its first month and then scrolls to that of the check-in, once. Automation runs stay where they are. */
export function useMonthScroll(
  handle: Ref<CalendarHandle> | undefined,
  getTop: (day: string) => number | undefined,
  checkIn?: string,
) {
  const list = useRef<ScrollView>(null);
  const scrollToMonth = (day: string) => {
    const top = getTop(day);
    if (top !== undefined && !isTest) list.current?.scrollTo({ y: top, animated: true });
  };
  useImperativeHandle(handle, () => ({ scrollToMonth }));

  const scrollToCheckIn = useEffectEvent(() => {
    if (checkIn) scrollToMonth(checkIn);
  });
  useEffect(() => {
    const timer = setTimeout(scrollToCheckIn, FIRST_SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  return list;
}
