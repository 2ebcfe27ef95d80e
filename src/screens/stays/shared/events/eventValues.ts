import { diff } from '@/content/dates/compareDates';
import { formatDate } from '@/content/dates/writeDates';
import { getTime } from '@/content/dates/parseDate';
import type { SelectedProperty } from '@/store/types/selection';

type Value = string | number | boolean | null | undefined;

/** Reports know a missing text as null, never as an empty one. */
export const toText = (value: Value): string | null => String(value ?? '').trim() || null;

/** Reservations hold their amounts and counts as texts. */
export function toAmount(value: Value): number {
  const amount = typeof value === 'number' ? value : Number.parseFloat(String(value ?? ''));
  return Number.isFinite(amount) ? amount : 0;
}

const isDay = (date: string | undefined): date is string => Boolean(date) && !Number.isNaN(getTime(date));

export const toDay = (date: string | undefined): string | null => (isDay(date) ? formatDate(date) : null);

export const countNights = (from: string | undefined, to: string | undefined): number =>
  isDay(from) && isDay(to) ? diff(from, to).days : 0;

/** The chosen hotel as reports name it. */
export const describeHotel = (hotel: SelectedProperty | null) => ({
  siteId: toText(hotel?.hotelId ?? hotel?.hotelCode),
  propertyName: toText(hotel?.hotelName),
  propertyCity: toText(hotel?.city),
  propertyState: toText(hotel?.stateCode ?? hotel?.state),
  propertyPostal: toText(hotel?.postalCode),
  propertyCountry: toText(hotel?.countryCode),
});
