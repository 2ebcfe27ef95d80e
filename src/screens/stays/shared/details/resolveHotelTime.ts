import { DateUtils } from '@/content/dates/DateUtils';
import type { CanaryHotelTimes } from '@/screens/inStay/shared/canary/useCanaryHotelTimes';
import type { ReservationProperty } from '@/services/reservations/types';
import type { PropertySearchResult } from '@/services/search/types';

type TimeField = 'checkInTime' | 'checkOutTime';

export interface HotelTimeSources {
  /** As the hotel has told the guest-messaging vendor. */
  vendor?: CanaryHotelTimes;
  /** As the search index knows the hotel. */
  found?: Partial<PropertySearchResult>;
  /** As the member's stays know it. */
  property?: ReservationProperty;
}

type Text = string | null | undefined;

const readClock = (text: Text): Date => DateUtils.fromFormat(text ?? '', 'HH:mm:ss');

/** "1500" or "15:00". */
const readShortTime = (text: Text): Date =>
  readClock(/^\d\d:?\d\d$/.test(text ?? '') ? DateUtils.normalizeTimeFormat(text ?? '') : '');

/** When the hotel lets its guests in or out, as "3:00 PM". The first source that tells a time counts. */
export function resolveHotelTime(field: TimeField, { vendor, found, property }: HotelTimeSources): string {
  // A time that the vendor corrects a moment later would mislead whoever has read it.
  if (vendor && !vendor.isSettled) return '';
  const time = [
    readClock(DateUtils.normalizeTimeFormat(vendor?.[field] ?? '')),
    DateUtils.fromFormat(vendor?.[field] ?? '', 'h:mm a'),
    readShortTime(found?.hotelPolicies?.[field]),
    readClock(property?.[field]),
    readShortTime(found?.[field]),
  ].find(DateUtils.isValid);
  return time ? DateUtils.formatTime(time) : '';
}
