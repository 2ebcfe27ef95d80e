import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

import { isTest } from '@/services/environments/launchFlags';

const FIRST_SCROLL_DELAY_MS = 100;

export interface CalendarHandle {
  /** Scrolls to the month of a day, "yyyy-MM-dd". */
  scrollToMonth: (day: string) => void;
}

/** Where a day's month begins in the list, and where its week ends. */
interface Place {
  monthTop: number;
  weekEnd: number;
}

interface MonthScroll {
  handle?: Ref<CalendarHandle>;
  findPlace: (day: string) => Place | undefined;
  checkIn?: string;
  /** What lies over the list's end. */
  bottomInset: number;
}

/**
 * Opens the list at its first month and then scrolls to that of the check-in, once. Automation runs stay where they are.
 */
export function useMonthScroll({ handle, findPlace, checkIn, bottomInset }: MonthScroll) {
  const list = useRef<ScrollView>(null);
  const height = useRef(Number.POSITIVE_INFINITY);

  const scrollToMonth = (day: string) => {
    const place = findPlace(day);
    if (!place || isTest) return;
    // On a small phone a month is higher than the list: the day itself must be in sight.
    const y = Math.max(place.monthTop, place.weekEnd + bottomInset - height.current);
    list.current?.scrollTo({ y, animated: true });
  };
  useImperativeHandle(handle, () => ({ scrollToMonth }));

  const scrollToCheckIn = useEffectEvent(() => {
    if (checkIn) scrollToMonth(checkIn);
  });
  useEffect(() => {
    const timer = setTimeout(scrollToCheckIn, FIRST_SCROLL_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    height.current = nativeEvent.layout.height;
  };
  return { list, onLayout };
}
