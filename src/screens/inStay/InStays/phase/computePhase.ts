import { getToday } from '@/store/slices/bookingDates';

import type { HubButtonPresetKey, StayHubPhase } from './types';

const DAY_MS = 86_400_000;

/** A day written "yyyy-MM-dd" as the number of its day since 1970, whatever the clocks do there. Else not-a-number. */
function numberDay(date = ''): number {
  const [year, month, day] = date.split('-').map(Number);
  return year && month && day ? Date.UTC(year, month - 1, day) / DAY_MS : Number.NaN;
}

/** Negative for days gone by. */
export const countDaysUntil = (date: string | undefined, today = getToday()): number =>
  numberDay(date) - numberDay(today);

export interface StayProgress {
  checkInDate?: string;
  checkOutDate?: string;
  /** "yyyy-MM-dd". */
  today?: string;
  isCheckedIn: boolean;
  hasCheckedOut: boolean;
  /** None where the hotel offers no mobile keys. */
  key: 'active' | 'inactive' | 'none';
  canCheckInByPhone: boolean;
}

interface Phase {
  phase: StayHubPhase;
  presetKey: HubButtonPresetKey | null;
}

const keyPhases = {
  active: { phase: 'DIGITAL_KEY_ACTIVE', presetKey: 'DIGITAL_KEY_ACTIVE' },
  inactive: { phase: 'DIGITAL_KEY_INACTIVE', presetKey: 'DIGITAL_KEY_INACTIVE' },
  none: { phase: 'CHECKED_IN', presetKey: 'CHECKED_IN' },
} as const satisfies Record<StayProgress['key'], Phase>;

/** What the guest can do next with the stay. */
export function computePhase(stay: StayProgress): Phase {
  const { checkInDate, checkOutDate, today, isCheckedIn, hasCheckedOut, key } = stay;
  const daysToCheckIn = countDaysUntil(checkInDate, today);
  const canCheckIn: Phase = {
    phase: 'CHECK_IN_AVAILABLE',
    presetKey: stay.canCheckInByPhone ? 'CHECK_IN_NOW' : null,
  };

  // Before all else: guests of a single day arrive on the day they leave.
  if (!isCheckedIn && !hasCheckedOut && daysToCheckIn === 0) return canCheckIn;
  // A day that can't be read is still to come.
  if (countDaysUntil(checkOutDate, today) <= 0) {
    return {
      phase: hasCheckedOut ? 'CHECKOUT_COMPLETE' : 'CHECKOUT',
      presetKey: key === 'none' ? null : keyPhases[key].presetKey,
    };
  }
  if (isCheckedIn) return keyPhases[key];
  if (daysToCheckIn <= 1) return canCheckIn;
  return { phase: 'PRE_STAY_LOCKED', presetKey: stay.canCheckInByPhone ? 'LOCKED' : null };
}
