/*
 * Answers the three availability questions: a summary for a list of hotels, all rooms and rates of
 * one hotel, and a calendar of nights. Each route reads its fields from query or body, checks
 * them, and works out which rates the guest may have from the flags and the signed-in member.
 * Summary and detail bundle this into a Question and quote rooms against what the company has
 * booked so far; the calendar chooses one plan and describes it day by day. Refusals are sent as
 * service errors in the body, with the HTTP status left at 200.
 */
import { Hono } from 'hono';

import type { BasicPropertyInfo, CalendarRetrieveData, RoomStay, SummaryRoomStay } from '@/services/availability/types';

import { describeNight, joinNights } from '../answers/calendar';
import { detailRate, detailRoom, redemptionTypes, summariseRate } from '../answers/rates';
import type { Company } from '../company';
import { readFields, readFlag, readList, readMember, readParty, readText, type Fields } from '../request';
import { failHotel, makeServiceError } from '../serviceErrors';
import { parseDay, toDashed } from '../world/dates';
import { findHotel, type Hotel } from '../world/hotels';
import { cardCodes, SUBSCRIPTION_LIST, type Member } from '../world/members';
import {
  findCheapestRoom,
  findLeadingPlan,
  findRooms,
  getOfferedPlans,
  isHeldInTime,
  quoteRoom,
  type RoomOffer,
} from '../world/offers';
import { makeQuote, type Party, type Stay } from '../world/prices';
import { findPlan, type Eligibility, type RatePlan } from '../world/ratePlans';

/**
 * Limits a length, not the distance from today: a stay has at most 400 nights, and a calendar ends
 * at most 400 days after its first day, which makes 401 days with both ends.
 */
const DAYS_AHEAD_AT_MOST = 400;

const partyNames = { rooms: 'roomTypeNumberOfUnits', adults: 'adultCount', children: 'childCount' };

const noStay = () => makeServiceError('0001', 'Please name the dates, the rooms and the guests of your stay.');

/**
 * Days are plain numbers, so the nights are a difference: from day 100 to day 103 is 3 nights.
 * Gives undefined for a date that can't be read, a departure that isn't after the arrival, a stay
 * that is too long or a count such as 1.5 rooms. Missing counts are no error: they become one
 * room, one adult and no children.
 */
function readStay(fields: Fields): Stay | undefined {
  const party = readParty(fields, partyNames);
  const checkIn = parseDay(readText(fields, 'stayDateRangeStart'));
  const checkOut = parseDay(readText(fields, 'stayDateRangeEnd'));
  // Compared with undefined rather than tested for truth, because 0 is a day number as well.
  if (!party || checkIn === undefined || checkOut === undefined || checkOut <= checkIn) return undefined;
  return checkOut - checkIn > DAYS_AHEAD_AT_MOST ? undefined : { ...party, checkIn, nights: checkOut - checkIn };
}

/** The request's own flags decide; the calendar sends none, so there the signed-in member does. */
function readEligibility(fields: Fields, member: Member | undefined): Eligibility {
  // With `??` a flag of 'false' wins over the member, and only a missing one falls through to the
  // token. The additional codes may be joined by bars or commas, so 'A|B,C' adds three. An empty
  // group code means that none was asked for.
  return {
    isMember: readFlag(fields, 'includeZRScp') ?? member !== undefined,
    isSubscriber:
      readFlag(fields, 'includeCorviaRate') ??
      member?.lists.some((list) => list.startsWith(SUBSCRIPTION_LIST)) ??
      false,
    isCardholder: readFlag(fields, 'includeCCRate') ?? member?.cards.some((card) => cardCodes.includes(card)) ?? false,
    promotionCodes: [...readList(fields, 'promotionCode'), ...readList(fields, 'additionalPromotionCodes', /[|,]/)],
    groupCode: readText(fields, 'invBlockCode'),
  };
}

const describeHotel = (hotel: Hotel, isAvailable: boolean): BasicPropertyInfo => ({
  hotelCode: hotel.code,
  brandCode: hotel.brand.code,
  hotelName: hotel.name,
  availabilityStatus: isAvailable ? 'Available' : 'UnAvailable',
  ...(!isAvailable && { errorMessage: 'No match found', errorCode: '425' }),
});

/**
 * A wrong code gets an entry of its own, so the other hotels in the same request are still
 * answered.
 */
const unknownHotel = (hotelCode: string): SummaryRoomStay => ({
  basicPropertyInfo: {
    hotelCode,
    brandCode: null,
    availabilityStatus: 'UnAvailable',
    errorMessage: 'Invalid hotel code',
    errorCode: '392',
  },
  roomRates: [],
});

/** One rate of each kind: the leading one in money, points with money, points alone. */
function choosePlans(plans: readonly RatePlan[], isPointsOnly: boolean): RatePlan[] {
  // Leaves out the plan in money when only points are wanted. The two searches below take the
  // first match, so the order of the offered plans decides which one is shown.
  const cash = isPointsOnly ? undefined : findLeadingPlan(plans);
  return [
    cash,
    plans.find((plan) => plan.payment === 'pointsAndCash'),
    plans.find((plan) => plan.payment === 'points'),
  ].filter((plan) => plan !== undefined);
}

/**
 * What stays the same for all hotels of a request, so it is built once and handed on.
 */
type Question = { stay: Stay; asked: Eligibility; isPointsOnly: boolean; company: Company };

/**
 * The checks go from the general to the particular: an unknown code, then a hotel without a room
 * for the stay, then one with a room but no plan that fits. Past them, all the rates shown are for
 * the cheapest room and carry its number of units left.
 */
function summarise(hotelCode: string, { stay, asked, isPointsOnly, company }: Question): SummaryRoomStay {
  const hotel = findHotel(hotelCode);
  if (!hotel) return unknownHotel(hotelCode);
  // countBooked is passed on without its state object, so it must not depend on `this`.
  const cheapest = findCheapestRoom(hotel, stay, company.getToday(), company.state.countBooked);
  if (!cheapest) return failHotel(hotelCode);
  const plans = choosePlans(getOfferedPlans(hotel, stay, asked), isPointsOnly);
  if (plans.length === 0) return { basicPropertyInfo: describeHotel(hotel, false), roomRates: [] };
  return {
    basicPropertyInfo: describeHotel(hotel, true),
    roomTypes: [{ roomTypeCode: cheapest.room.code, roomName: cheapest.room.name }],
    ratePlans: plans.map(({ code, name }) => ({ ratePlanCode: code, ratePlanName: name })),
    roomRates: plans.map((plan) => summariseRate(makeQuote(hotel, cheapest.room, plan, stay), cheapest.unitsLeft)),
  };
}

/**
 * Makes one flat list, room by room: two rooms with three fitting plans each give six entries.
 * Points only still keeps plans that mix points and cash. The units left travel with each quote,
 * because a room's code alone doesn't identify it.
 */
function quoteOffers(hotel: Hotel, offers: readonly RoomOffer[], { stay, asked, isPointsOnly, company }: Question) {
  return offers.flatMap(({ room, unitsLeft }) =>
    quoteRoom(hotel, room, stay, asked)
      .filter(({ plan }) => !isPointsOnly || plan.payment !== 'cash')
      .filter(({ plan }) => isHeldInTime(plan, stay, company.getToday()))
      .map((quote) => ({ quote, unitsLeft })),
  );
}

/**
 * The wanted room narrows the offers and the wanted plan only the quotes. A room without a fitting
 * rate therefore stays in roomTypes, while the hotel counts as available only if at least one
 * quote is left.
 */
function detail(hotel: Hotel, question: Question, fields: Fields): RoomStay {
  const wantedRoom = readText(fields, 'roomTypeCode');
  const wantedPlan = readText(fields, 'ratePlanCode');
  const { company, stay } = question;
  const offers = findRooms(hotel, stay, company.getToday(), company.state.countBooked).filter(
    ({ room }) => !wantedRoom || room.code === wantedRoom,
  );
  const quotes = quoteOffers(hotel, offers, question).filter(
    ({ quote }) => !wantedPlan || quote.plan.code === wantedPlan,
  );
  // A Set compares objects by identity, so a plan is listed once for all rooms as long as their
  // quotes share the same plan object.
  const plans = [...new Set(quotes.map(({ quote }) => quote.plan))];
  return {
    basicPropertyInfo: describeHotel(hotel, quotes.length > 0),
    roomTypes: offers.map(({ room, unitsLeft }) => detailRoom(room, unitsLeft)),
    ratePlans: plans.map((plan) => {
      const redemptionType = redemptionTypes[plan.payment];
      // Optional fields are left out rather than sent empty: spreading undefined, false or 0 adds
      // nothing. A plan that enrols is marked only for guests who aren't members yet.
      return {
        ratePlanCode: plan.code,
        ratePlanName: plan.name,
        ...(redemptionType && { redemptionType }),
        ratePlanDescription: plan.description,
        ...(plan.enrols && !question.asked.isMember && { autoEnrollmentIndicator: 'true' }),
        ...(plan.bonusPoints && { bonusPoints: plan.bonusPoints }),
      };
    }),
    roomRates: quotes.map(({ quote, unitsLeft }) => detailRate(quote, unitsLeft)),
  };
}

/** A special rate that the hotel doesn't sell has no calendar. */
function chooseCalendarPlan(hotel: Hotel, fields: Fields, party: Party, asked: Eligibility): RatePlan | undefined {
  const wantsSpecial = asked.promotionCodes.length > 0 || asked.groupCode !== '';
  const wantedPlan = findPlan(readText(fields, 'ratePlanCode'));
  // A calendar has no stay yet, so one night from day 0 stands in for it; the party and the
  // eligibility are real.
  const plans = getOfferedPlans(hotel, { ...party, checkIn: 0, nights: 1 }, asked);
  // `includes` compares by identity too, so findPlan has to return the very object that the
  // offered plans contain. Otherwise the wanted plan would give way to the leading one.
  if (wantedPlan && !wantsSpecial && plans.includes(wantedPlan)) return wantedPlan;
  const leading = findLeadingPlan(plans);
  // With a promotion or group code, an ordinary leading plan isn't good enough: the result is
  // undefined, and the route answers with 425 instead of showing usual prices under the special
  // code.
  return wantsSpecial && !leading?.isSpecial ? undefined : leading;
}

function makeCalendar(
  hotel: Hotel,
  plan: RatePlan,
  party: Party,
  fields: Fields,
  company: Company,
): CalendarRetrieveData {
  // Without dates the calendar shows today alone, and with only a start just that day.
  const first = parseDay(readText(fields, 'stayDateRangeStart')) ?? company.getToday();
  const last = Math.min(parseDay(readText(fields, 'stayDateRangeEnd')) ?? first, first + DAYS_AHEAD_AT_MOST);
  // Both ends count: from 100 to 102 there are 3 days. An end before the start gives an empty
  // calendar, not an error.
  const days = Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => first + index);
  // The dates are those used after the limit, but the rate and promotion codes repeat the request,
  // even where another plan was chosen. No children are sent as an empty text instead of 0.
  return {
    hotelCode: hotel.code,
    stayDateRangeStart: toDashed(first),
    stayDateRangeEnd: toDashed(last),
    currencyCode: hotel.country.currency,
    adultCount: party.adults,
    childCount: party.children || '',
    roomTypeNumberOfUnits: party.rooms,
    ratePlanCode: readText(fields, 'ratePlanCode'),
    promotionCode: readText(fields, 'promotionCode'),
    hotelStayAvailability: joinNights(days.map((day) => describeNight(hotel, day, party, plan, company))),
  };
}

export function createAvailabilityRoutes(company: Company) {
  const ask = (fields: Fields, stay: Stay, member: Member | undefined): Question => ({
    stay,
    asked: readEligibility(fields, member),
    isPointsOnly: readText(fields, 'rateTypeFilter') === 'loyalty',
    company,
  });

  return new Hono()
    .on(['GET', 'POST'], '/summaryRetrieve', async (context) => {
      const fields = await readFields(context);
      const stay = readStay(fields);
      if (!stay) return context.json(noStay());
      // Reading the member can enrol one whom this company doesn't know yet, so it waits until the
      // stay has proved valid.
      const question = ask(fields, stay, readMember(context, company));
      // The answers keep the order of the codes asked for; without codes the list is empty.
      return context.json({ roomStays: readList(fields, 'hotelCode').map((code) => summarise(code, question)) });
    })
    .on(['GET', 'POST'], '/detailRetrieve', async (context) => {
      const fields = await readFields(context);
      const stay = readStay(fields);
      const hotel = findHotel(readText(fields, 'hotelCode'));
      // When both are wrong, the stay is reported before the hotel; the calendar below reports the
      // hotel first.
      if (!stay) return context.json(noStay());
      if (!hotel) return context.json(makeServiceError('392'));
      return context.json({ roomStays: [detail(hotel, ask(fields, stay, readMember(context, company)), fields)] });
    })
    .on(['GET', 'POST'], '/calendarRetrieve', async (context) => {
      const fields = await readFields(context);
      const hotel = findHotel(readText(fields, 'hotelCode'));
      const party = readParty(fields, partyNames);
      if (!hotel) return context.json(makeServiceError('392'));
      if (!party) return context.json(noStay());
      const asked = readEligibility(fields, readMember(context, company));
      const plan = chooseCalendarPlan(hotel, fields, party, asked);
      if (!plan) return context.json(makeServiceError('425', 'This rate is not available at this hotel.'));
      return context.json(makeCalendar(hotel, plan, party, fields, company));
    });
}
