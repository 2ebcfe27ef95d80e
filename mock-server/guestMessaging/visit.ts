import type { ViewNotice } from '@/platform/guestMessaging/localCompany/notices';

import type { Fields } from '../request';
import type { Hotel } from '../world/hotels';
import type { Reservation } from '../world/reservations';
import type { StayRecord } from './stayRecord';

/** A guest who has opened one of the views. */
export interface Visit {
  stay: Reservation;
  hotel: Hotel;
  record: StayRecord;
  isGerman: boolean;
}

/** What comes of a form that the guest has sent. */
export interface Result {
  record?: StayRecord;
  /** Said beside the form, which stays as it is. */
  problem?: string;
  news?: string;
  notices?: readonly ViewNotice[];
}

export interface View {
  /** What the page holds, as the stay stands. */
  show: (visit: Visit) => unknown;
  take: (visit: Visit, fields: Fields) => Result;
}

export const formatMoney = ({ hotel, isGerman }: Visit, hundredths: number): string =>
  new Intl.NumberFormat(isGerman ? 'de-DE' : 'en-US', { style: 'currency', currency: hotel.country.currency }).format(
    hundredths / 100,
  );
