/*
 * Moves the footer by a shared value that an effect sets and an animated style reads, so the slide
 * itself needs no new render.
 */
import { type RefObject, useEffect } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import type { CalendarHandle } from '@/screens/search/shared/calendar/useMonthScroll';

const HIDDEN_OFFSET = 200;
const easing = Easing.out(Easing.cubic);

/** Slides the footer up once both dates are chosen, and the months to the check-in. */
export function useCalendarFooterAnimation(checkIn: string, checkOut: string, list: RefObject<CalendarHandle | null>) {
  const offset = useSharedValue(HIDDEN_OFFSET);
  // Also runs when just the check-in changes. Clearing the check-out slides the footer away but
  // leaves the months where they are.
  useEffect(() => {
    if (checkOut) {
      offset.set(withTiming(0, { duration: 300, easing }));
      list.current?.scrollToMonth(checkIn);
    } else offset.set(withTiming(HIDDEN_OFFSET, { duration: 150, easing }));
  }, [checkIn, checkOut, list, offset]);
  return useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
}
