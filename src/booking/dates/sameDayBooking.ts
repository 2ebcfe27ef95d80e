import { getAppConfigSnapshot } from '@/content/appConfig/getAppConfigSnapshot';
import type { AppConfig } from '@/content/appConfig/types';
import { DateUtils } from '@/content/dates/DateUtils';

/** Shortly after midnight a guest may still book the night that has just begun. */
export interface SameDayBookingConfig {
  enabled: boolean;
  /** "HH:mm", the device's time. */
  cutoffTime: string;
}

export const readSameDayBooking = ({ sameDayBooking }: AppConfig): SameDayBookingConfig => ({
  enabled: sameDayBooking.enabled === 'true',
  cutoffTime: sameDayBooking.cutoffTime || '04:00',
});

export function isWithinSameDayBookingWindow(
  { enabled, cutoffTime }: SameDayBookingConfig,
  moment = DateUtils.now,
): boolean {
  const [hours = Number.NaN, minutes = Number.NaN] = cutoffTime.split(':').map(Number);
  return enabled && moment.getHours() * 60 + moment.getMinutes() < hours * 60 + minutes;
}

/** The first day on which a stay may begin, "yyyy-MM-dd". */
export const getMinSelectableDate = (config: SameDayBookingConfig, moment = DateUtils.now): string =>
  DateUtils.formatDate(isWithinSameDayBookingWindow(config, moment) ? DateUtils.subtract(moment, { days: 1 }) : moment);

/** The day whose night it is, "yyyy-MM-dd". Guests still arrive for it, also where it can't be booked any more. */
export const getDayOfNight = (): string =>
  getMinSelectableDate({ ...readSameDayBooking(getAppConfigSnapshot()), enabled: true });

/** To be asked at the press: what a guest has chosen may have stood there since the evening. */
export const isNightOver = (checkIn: string): boolean =>
  checkIn < getMinSelectableDate(readSameDayBooking(getAppConfigSnapshot()));
