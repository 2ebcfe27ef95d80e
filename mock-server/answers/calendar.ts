/*
 * Prices the nights of a calendar and shortens the list. `describeNight` treats a night as a stay
 * of its own and turns the cheapest free room into one entry; `joinNights` then merges entries
 * that follow each other.
 */
import type { CalendarAvailability } from '@/services/availability/types';

import type { Company } from '../company';
import { toAmountText } from '../money';
import { toSlashed } from '../world/dates';
import type { Hotel } from '../world/hotels';
import { findFreeRoom, getMinimumNights } from '../world/offers';
import { getDisplayed, makeQuote, type Party } from '../world/prices';
import type { RatePlan } from '../world/ratePlans';

/** What a stay of one night costs; a longer stay is the sum of its nights. */
export function describeNight(
  hotel: Hotel,
  day: number,
  party: Party,
  plan: RatePlan,
  company: Company,
): CalendarAvailability {
  const stay = { ...party, checkIn: day, nights: 1 };
  // Without a free room there is no quote, and the night becomes 'Close' with amounts of zero and
  // no quantity.
  const cheapest = findFreeRoom(hotel, stay, company.getToday(), company.state.countBooked);
  const quote = cheapest && makeQuote(hotel, cheapest.room, plan, stay);
  const minimum = getMinimumNights(hotel, day);
  return {
    quantity: quote && minimum > 1 ? String(minimum) : '',
    status: quote ? (minimum > 1 ? 'MinStay' : 'Open') : 'Close',
    endDate: toSlashed(day),
    startDate: toSlashed(day),
    priceDisplayType: hotel.country.priceDisplay,
    tpdCmaOverride: hotel.country.priceDisplay !== 'RRT',
    amountAfterTax: toAmountText(quote?.afterTax ?? 0),
    amountBeforeTax: toAmountText(quote?.beforeTax ?? 0),
    amountToDisplay: toAmountText(quote ? getDisplayed(quote) : 0),
  };
}

/** Neighbouring nights that are alike make one entry. */
export function joinNights(nights: readonly CalendarAvailability[]): CalendarAvailability[] {
  const joined: CalendarAvailability[] = [];
  // Nights must come in order of their days, as the dates are not compared. Three open nights at
  // one price and a closed one make two entries, the first ending on the third night. Entries are
  // copied because `endDate` is changed later.
  for (const night of nights) {
    const last = joined.at(-1);
    const isSame =
      last?.status === night.status && last.quantity === night.quantity && last.amountAfterTax === night.amountAfterTax;
    if (last && isSame) last.endDate = night.endDate;
    else joined.push({ ...night });
  }
  return joined;
}
