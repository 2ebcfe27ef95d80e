/*
 * Books, changes and looks up stays on the mock server, and checks what guests are told against
 * what is kept. Most tests begin with `prepare`, which signs a member in and builds an order from
 * a rate the server has just offered; they send it to the confirm or modify endpoint, then count
 * the member's stays or retrieve one by its number. Each test has its own company, so counts are
 * compared with a `before` taken in the same test. Repeated sendings are told apart by the
 * `X-Order-Id` header.
 */
import type { CalendarRetrieveData } from '@/services/availability/types';
import type { MemberReservationsBody, RetrieveReservationResponse } from '@/services/reservations/types';

import { endTrouble, makeTrouble } from '../jest/makeTrouble';
import { stopClock } from '../jest/stopClock';
import { toSlashed, parseDay } from './world/dates';
import { DECLINED_CARD, makeCard } from './world/wallet';
import {
  ask,
  availability,
  booking,
  cents,
  findOpenHotels,
  findRate,
  firstOf,
  getRates,
  makeForm,
  open,
  range,
  send,
  signIn,
  summarise,
  wish,
  type Company,
  type Confirmed,
} from './testing/guests';

const confirm = `${booking}/confirmReservation`;

/**
 * Lists upcoming stays only. The answer may lack that list, which counts as no stays.
 */
const listStays = async (company: Company, token: string) => {
  const path = '/ZORServices/loyalty/V4/member/reservations';
  const { body } = await ask<{ body: MemberReservationsBody }>(company, path, {}, token);
  return body.reservations.future ?? [];
};

const declinedToken = makeCard('visa', DECLINED_CARD, '').token;
/**
 * Empties the card token, so that the account number alone has to pay.
 */
const directBill = (dbNo: string) => ({ paymentmethodradio: 'directbill', ccToken: '', dbNo });

/**
 * The token and the member number in the order belong to the same member. A test that wants them
 * to differ has to override `customerZRNumber`.
 */
async function prepare(plan = 'RROD', party = {}, email = 'greta@guests.example') {
  const company = open();
  const { token, number } = await signIn(company, email);
  const hotelCode = firstOf(await findOpenHotels(company));
  const rate = findRate(await getRates(company, hotelCode, '06-02-2026', '06-05-2026', party), plan);
  return { company, token, hotelCode, rate, order: wish(hotelCode, rate, { customerZRNumber: number }) };
}

test('an order that comes again gets its first answer, but no refusal; another order makes another stay', async () => {
  const { company, token, order } = await prepare();
  const before = (await listStays(company, token)).length;
  const placeOrder = (id: string, fields = {}) =>
    send<Confirmed>(company, confirm, { ...order, ...fields }, token, { 'X-Order-Id': id });
  // The refusal must not be remembered under this id, or the guest could never try again with
  // another card.
  expect((await placeOrder('one', { ccToken: declinedToken })).roomDetails).toBeUndefined();
  // Sent together, so the second arrives without waiting for the first one's answer, and still
  // must not book again.
  const [first, atOnce] = await Promise.all([placeOrder('one'), placeOrder('one')]);
  expect(first.roomDetails).toHaveLength(1);
  expect(atOnce).toEqual(first);
  // The declined card and the wrong total make no difference: a known id gets the first answer
  // back.
  expect(await placeOrder('one', { ccToken: declinedToken, totalAfterTax: '1' })).toEqual(first);
  expect(await placeOrder('two')).not.toEqual(first);
  // Five sendings, two stays: one for each id that went through.
  expect(await listStays(company, token)).toHaveLength(before + 2);
});

test('a member’s list can be told late: it names no new stay until the trouble ends', async () => {
  const { company, token, order } = await prepare();
  // Set up before the first listing, so that `before` is already what the late list tells.
  await makeTrouble(company, { path: '/ZORServices/loyalty/V4/member/reservations', kind: 'outdated' });
  const before = await listStays(company, token);
  await send(company, confirm, order, token);
  expect(await listStays(company, token)).toEqual(before);
  await endTrouble(company);
  // The stay was booked all along; only the list kept quiet about it.
  expect(await listStays(company, token)).toHaveLength(before.length + 1);
});

test('a member pays with nobody else’s points, and a number alone pays with none', async () => {
  const { company, token, order } = await prepare('SRB');
  const theo = await signIn(company, 'theo@guests.example');
  // Theo's number goes with Greta's token first, and then with no token at all. The two cases get
  // different messages.
  const asTheo = { ...order, customerZRNumber: theo.number };
  const refused = [
    await send<Confirmed>(company, confirm, asTheo, token),
    await send<Confirmed>(company, confirm, asTheo),
  ];
  expect(refused.map(({ errorText }) => errorText)).toEqual([
    'Please sign in again to book as this member.',
    'Please sign in to book with points.',
  ]);
});

test('a stay that is changed to two rooms becomes two, at the price that was shown', async () => {
  const { company, token, hotelCode, order } = await prepare();
  const { roomDetails = [] } = await send<Confirmed>(company, confirm, order, token);
  const confirmation = roomDetails[0]?.confirmation ?? '';
  // Priced for two rooms in the same room type, so `totalAmountAfterTax` covers both together.
  const rates = await getRates(company, hotelCode, '06-02-2026', '06-05-2026', { roomTypeNumberOfUnits: '2' });
  const rate = findRate(rates, 'RROD', order.roomTypeCode);
  const change = { ...wish(hotelCode, rate), confirmation, noOfRooms: '2' };
  // The same order id both times, so the second sending must not change the stay again.
  const sendChange = () =>
    send<Confirmed>(company, `${booking}/modifyReservation`, change, token, { 'X-Order-Id': 'change' });
  const changed = await sendChange();
  expect(await sendChange()).toEqual(changed); // sent again because no answer came
  expect(changed.roomDetails).toHaveLength(2);
  // The first room keeps the number the guest already has; the second gets one of its own.
  expect(changed.roomDetails?.[0]?.confirmation).toBe(confirmation);
  const numbers = changed.roomDetails?.map((room) => room.confirmation) ?? [];
  const stays = (await listStays(company, token)).filter((stay) => numbers.includes(stay.confirmationNumber));
  // Each room is listed as its own stay, with revenue and tax apart. Added up in `cents`, because
  // decimal fractions don't add up exactly: 0.1 + 0.2 isn't 0.3.
  const paid = stays.map(({ rooms }) => cents(rooms?.roomRevenue ?? 0) + cents(rooms?.totalTaxAmount ?? 0));
  expect(paid.reduce((sum, one) => sum + one, 0)).toBe(cents(rate.totalAmountAfterTax));
});

// What the old number shows afterwards: an empty cancellation while it stands, a cancellation
// number ending in X once canceled, and nothing if the server no longer knows it.
test.each([
  ['kept', ''],
  ['canceled', expect.stringMatching(/X$/) as string],
  ['unknown', undefined],
])('the old number of a changed stay is %s, and one stay stands', async (oldNumber, cancellation) => {
  const { company, token, hotelCode, order } = await prepare();
  // Chooses how the server treats the old number, so it has to come before the change is sent.
  await company.request('/mock/changes', { method: 'POST', body: JSON.stringify({ oldNumber }) });
  const { roomDetails = [] } = await send<Confirmed>(company, confirm, order, token);
  const confirmation = roomDetails[0]?.confirmation ?? '';
  // Counted after the booking and before the change: whatever becomes of the old number, the
  // change must not add a stay.
  const before = (await listStays(company, token)).length;
  const rate = findRate(await getRates(company, hotelCode, '06-02-2026', '06-05-2026'), 'SZR1', order.roomTypeCode);
  const change = { ...wish(hotelCode, rate), confirmation };
  const changed = await send<Confirmed>(company, `${booking}/modifyReservation`, change, token);
  expect(changed.roomDetails?.[0]?.confirmation === confirmation).toBe(oldNumber === 'kept');
  const own = { confirmation, firstName: 'Ada', lastName: 'Björk' };
  // Asks with the old number, even where the change gave the stay a new one.
  const found = await ask<RetrieveReservationResponse>(company, `${booking}/retrieveReservation`, own);
  expect(found.retrieve?.cancellation).toEqual(cancellation);
  expect(await listStays(company, token)).toHaveLength(before);
});

test.each([
  ['no card', { ccToken: '' }, 'Please choose a card for this booking.'],
  ['a card that its bank declines', { ccToken: declinedToken }, 'Your card was declined. Please choose another one.'],
  ['direct bill without an account', directBill('ZD'), 'Please check your Zandoro Direct number.'],
])('%s books nothing and says why', async (_name, payment, errorText) => {
  const { company, order } = await prepare();
  // Uses `request` rather than `send`, because the status matters here as well as the text.
  const answer = await company.request(confirm, makeForm({ ...order, ...payment }));
  expect([answer.status, await answer.json()]).toEqual([400, expect.objectContaining({ errorText })]);
});

// The counterpart to the refusals above: the card token is empty in both rows, yet a full account
// number or a points plan is enough.
test.each([
  ['direct bill', 'RROD', directBill('ZDab12CD')],
  ['points alone', 'SRB', { ccToken: '' }],
])('%s needs no card', async (_name, plan, payment) => {
  const { company, token, order } = await prepare(plan, {}, 'theo@guests.example');
  expect((await send<Confirmed>(company, confirm, { ...order, ...payment }, token)).roomDetails).toHaveLength(1);
});

// Last night can still be booked until four in the morning: one minute before is in time, four
// o'clock itself is too late.
test.each([
  ['03:59', 200],
  ['04:00', 400],
])('at %s an order for last night is answered with %i', async (time, status) => {
  const company = open();
  const hotelCode = firstOf(await findOpenHotels(company));
  // The rate is fetched before the clock is moved, so only the order itself meets the new time.
  const rate = findRate(await getRates(company, hotelCode, '05-03-2026', '05-06-2026'), 'RROD');
  stopClock(`2026-05-04T${time}`);
  const order = wish(hotelCode, rate, { checkInDate: '05/03/2026', checkOutDate: '05/06/2026' });
  expect((await company.request(confirm, makeForm(order))).status).toBe(status);
  jest.useRealTimers();
});

test('an answer that is lost leaves one stay, with what the guest asked for', async () => {
  const { company, token, order } = await prepare();
  const before = (await listStays(company, token)).length;
  // `times: 1` spoils a single request, so the second sending gets through.
  const trouble = JSON.stringify({ path: confirm, kind: 'lost', times: 1 });
  await company.request('/mock/trouble', { method: 'POST', body: trouble });
  // Sends the same id each time, which is how the server can tell a repeat from a new order.
  const sendAgain = () =>
    company.request(
      confirm,
      makeForm(
        { ...order, specialRequests: 'A cot, please' },
        { 'X-Order-Id': 'one', Authorization: `Bearer ${token}` },
      ),
    );
  expect((await sendAgain()).status).toBe(504);
  // The guest sees a 504, but the stay is already booked.
  expect(await listStays(company, token)).toHaveLength(before + 1);
  const { roomDetails = [] } = (await (await sendAgain()).json()) as Confirmed;
  // Still one more than before: the repeat fetched the answer that was lost and booked nothing.
  expect(await listStays(company, token)).toHaveLength(before + 1);
  const own = { confirmation: roomDetails[0]?.confirmation ?? '', firstName: 'Ada', lastName: 'Björk' };
  const found = await ask<RetrieveReservationResponse>(company, `${booking}/retrieveReservation`, own);
  expect(found.retrieve?.customer.Comments).toBe('A cot, please');
});

test('what a guest agrees to while booking becomes part of the profile', async () => {
  const { company, token, order } = await prepare('RROD', {}, 'nia@guests.example');
  // Three are agreed to and one is declined with `no`.
  const agreed = { includeCorvia: 'true', caesarsEnrollFlag: 'true', optInMarketing: 'yes', optInOffers: 'no' };
  await send(company, confirm, { ...order, ...agreed }, token);
  type Profile = { isCaesarsRewardsMember: boolean; lists: { code: string }[]; preferences: object[] };
  const profile = await ask<Profile>(company, '/ZORServices/loyalty/V4/member/profile', {}, token);
  expect(profile.isCaesarsRewardsMember).toBe(true);
  expect(profile.lists).toEqual([{ code: 'ZRCORVIA1' }]);
  // Exactly one preference: the declined `optInOffers` leaves no entry behind, not even one with
  // the value `false`.
  expect(profile.preferences).toEqual([
    expect.objectContaining({ preferenceRuleDetailCode: 'CP_ZR_MARKETING', value: 'true' }),
  ]);
});

test('half a room can neither be priced nor booked', async () => {
  const { company, hotelCode, order } = await prepare();
  const party = { roomTypeNumberOfUnits: '2.5' };
  // No summary comes back for two and a half rooms, and the order below, sent past that step, is
  // refused as well.
  expect(await summarise(company, hotelCode, '06-02-2026', '06-05-2026', party)).toBeUndefined();
  expect((await send<Confirmed>(company, confirm, { ...order, noOfRooms: '2.5' })).roomDetails).toBeUndefined();
});

test('four guests in a room pay for a stay what its nights cost in the calendar', async () => {
  const company = open();
  const party = { adultCount: '4' };
  const codes = await findOpenHotels(company);
  const stays = await summarise(company, codes.join(','), '06-02-2026', '06-05-2026', party);
  // The nights of 2, 3 and 4 June. The guest leaves on the 5th, so that night isn't paid for.
  const nights = [2, 3, 4].map((date) => toSlashed(parseDay(`2026-06-0${date}`)!));
  for (const stay of stays.slice(0, 50)) {
    const { hotelCode } = stay.basicPropertyInfo;
    // The calendar is asked up to the last night, whereas the stay above runs to the day of
    // departure.
    const query = { hotelCode, ...range('06-02-2026', '06-04-2026'), ...party };
    // oxlint-disable-next-line no-await-in-loop
    const calendar = await ask<CalendarRetrieveData>(company, `${availability}/calendarRetrieve`, query);
    const total = nights.reduce((sum, night) => {
      // One entry can cover several nights, and its `endDate` is still part of it.
      const entry = calendar.hotelStayAvailability.find(
        ({ startDate, endDate }) => startDate <= night && night <= endDate,
      );
      // A night without an entry adds nothing, so the total falls short and the comparison fails.
      return sum + cents(entry?.amountAfterTax ?? 0);
    }, 0);
    // The hotel code stands on both sides only so that a failure names the hotel.
    expect([hotelCode, total]).toEqual([hotelCode, cents(stay.roomRates[0]?.totalAmountAfterTax ?? 0)]);
  }
});
