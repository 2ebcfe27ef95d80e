import { useSyncExternalStore } from 'react';

import { subscribeToAppState } from '@/platform/appState/appState';
import { getToday } from '@/store/slices/bookingDates';

const MINUTE_MS = 60_000;

function subscribeToClock(onTick: () => void): () => void {
  const timer = setInterval(onTick, MINUTE_MS);
  const unsubscribe = subscribeToAppState(onTick); // timers stand still while the app is in the background
  return () => {
    clearInterval(timer);
    unsubscribe();
  };
}

/** A day that depends on the clock: the caller draws itself anew when it changes, not every minute. */
export const useCalendarDay = (getDay: () => string): string => useSyncExternalStore(subscribeToClock, getDay);

/** The app may stay open for days: never keep today's date, ask for it. */
export const useToday = (): string => useCalendarDay(getToday);
