import { useSyncExternalStore } from 'react';

import { subscribeToAppState } from '@/platform/appState/appState';
import { noticeTimeZone } from '@/platform/timeZone/noticeTimeZone';
import { getToday } from '@/store/slices/bookingDates';

const MINUTE_MS = 60_000;

/** One clock serves all that show or ask for a day. It runs while somebody looks. */
const readers = new Set<() => void>();
let stopClock = () => {};

function tick() {
  noticeTimeZone();
  readers.forEach((onTick) => onTick());
}

function startClock(): () => void {
  const timer = setInterval(tick, MINUTE_MS);
  const unsubscribe = subscribeToAppState(tick); // timers stand still while the app is in the background
  return () => {
    clearInterval(timer);
    unsubscribe();
  };
}

function subscribeToClock(onTick: () => void): () => void {
  if (readers.size === 0) stopClock = startClock();
  readers.add(onTick);
  return () => {
    readers.delete(onTick);
    if (readers.size === 0) stopClock();
  };
}

/** A text that depends on the clock: the caller draws itself anew when it changes, not every minute. */
export const useClockText = (read: () => string): string => useSyncExternalStore(subscribeToClock, read);

/** The app may stay open for days: never keep today's date, ask for it. */
export const useToday = (): string => useClockText(getToday);
