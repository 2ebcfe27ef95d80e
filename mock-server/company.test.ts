/*
 * Asks the company the way the app does, by requests to its routes, and compares what different
 * answers say about the same thing. Most checks set one answer against another instead of against
 * a fixed figure, so prices may change as long as they agree everywhere. Tests open companies of
 * their own and share no bookings. The dates are fixed: the nights of June 2026 have to lie ahead
 * of the company's day, and those of April behind it.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import type { CalendarRetrieveData, RoomRate } from '@/services/availability/types';
import type { MemberReservationsBody, RetrieveReservationResponse } from '@/services/reservations/types';

import {
  ask,
  availability,
  booking,
  cents,
  type Company,
  type Confirmed,
  findOpenHotels,
  findRate,
  firstOf,
  getRates,
  makeForm,
  open,
  type Party,
  range,
  send,
  signIn,
  summarise,
  wish,
} from './testing/guests';
import type { Trouble } from './trouble';

type Tokens = Record<'access_token' | 'refresh_token', string>;

/**
 * Returns the bare response, because some callers want the status of a refusal and others the new
 * tokens.
 */
function refresh(company: Company, token: string) {
  const body = JSON.stringify({ grant_type: 'refresh_token', refresh_token: token });
  return company.request('/oauth/token', { method: 'POST', body });
}

/** Every night between two dates of a calendar, as the app spreads its ranges. */
function readNights(calendar: CalendarRetrieveData) {
  const nights = new Map<string, { status: string; afterTax: number; displayed: number }>();
  for (const entry of calendar.hotelStayAvailability) {
    // Reading the dates as UTC keeps them on the same day when toISOString writes them back.
    // Midnight in local time would turn into the day before on a machine east of Greenwich.
    const end = new Date(`${entry.endDate} UTC`);
    // The end date counts as a night of its own: 2 June to 4 June gives three nights, and an entry
    // with equal dates gives one. Steps of 86,400,000 milliseconds are exact days, since UTC has
    // no summer time.
    for (let day = new Date(`${entry.startDate} UTC`); day <= end; day = new Date(day.getTime() + 86_400_000)) {
      // Whole cents can be added and compared exactly, which decimal amounts can't. If two entries
      // covered one night, the later would win.
      nights.set(day.toISOString().slice(0, 10), {
        status: entry.status,
        afterTax: cents(entry.amountAfterTax),
        displayed: cents(entry.amountToDisplay),
      });
    }
  }
  return nights;
}

test('a hotel is found under its own brand only', async () => {
  const company = open();
  const getStatus = async (id: string) => (await company.request(`/api/v1/property/${id}/fee/en-us`)).status;
  // The brand may be written in either case, but a wrong one or none gives 404 even though the
  // hotel's code exists. Promise.all keeps the order of the ids, so the statuses line up with
  // them.
  expect(await Promise.all(['TV:06929', 'tv:06929', 'OV:06929', '06929'].map(getStatus))).toEqual([200, 200, 404, 404]);
});

describe('one price everywhere', () => {
  // Each party holds only what differs from the usual request; the empty one takes the defaults.
  const parties: [string, Party][] = [
    ['two adults', {}],
    ['a family of five in two rooms', { adultCount: '3', childCount: '2', roomTypeNumberOfUnits: '2' }],
    ['a special rate', { promotionCode: '1000008323' }],
  ];

  test.each(parties)('%s pay the same on the card, among the rooms and in the calendar', async (_name, party) => {
    const company = open();
    // Counts the hotels that were really compared. Hotels without a card or a calendar are
    // skipped, and if that happened to all of them the loop would pass without checking anything.
    let compared = 0;
    for (const hotelCode of (await findOpenHotels(company)).slice(0, 60)) {
      const [stay] = await summarise(company, hotelCode, '06-02-2026', '06-05-2026', party);
      // A rate without a redemption type is a price in money, the only kind that the calendar's
      // amounts can be compared with.
      const card = stay?.roomRates.find((rate) => !rate.redemptionType);
      const rates = await getRates(company, hotelCode, '06-02-2026', '06-05-2026', party);
      // The party is spread last so that its own number of adults wins: the family sends '3' in
      // place of '2'.
      const calendar = await ask<CalendarRetrieveData & { Status?: string }>(
        company,
        `${availability}/calendarRetrieve`,
        {
          hotelCode,
          ...range('06-01-2026', '06-30-2026'),
          adultCount: '2',
          ...party,
        },
      );
      // A hotel that doesn't sell the special rate says so in its calendar and shows its ordinary price elsewhere.
      if (!card || calendar.Status) continue;
      const nights = readNights(calendar);
      // A stay from 2 to 5 June pays for three nights; the 5th is the day of departure and isn't
      // counted.
      const stayNights = ['2026-06-02', '2026-06-03', '2026-06-04'].map((night) => nights.get(night));
      // A night missing from the calendar adds 0, so the sum falls short and the comparison below
      // fails.
      const sumOf = (field: 'afterTax' | 'displayed') =>
        stayNights.reduce((sum, night) => sum + (night?.[field] ?? 0), 0);
      expect(findRate(rates, card.ratePlanCode, card.roomTypeCode).totalAmountAfterTax).toBe(card.totalAmountAfterTax);
      // The hotel's code stands on both sides only so that a failure names the hotel.
      expect([hotelCode, sumOf('afterTax')]).toEqual([hotelCode, cents(card.totalAmountAfterTax)]);
      expect(sumOf('displayed')).toBe(cents(card.totalAmountToDisplay));
      compared += 1;
    }
    // At most 60 hotels are tried, and more than 20 of them must have gone through all the
    // comparisons.
    expect(compared).toBeGreaterThan(20);
  });

  // The plans cover prices in money and in points, so the guest has to be a member with enough
  // points for the dearest of them.
  test.each(['SPD4', 'RROD', 'SRB7', 'SRB'])('a booking at %s keeps the price that was shown', async (plan) => {
    const company = open();
    const hotelCode = firstOf(await findOpenHotels(company));
    const { number, token } = await signIn(company, 'theo@guests.example');
    const rate = findRate(await getRates(company, hotelCode, '06-02-2026', '06-05-2026'), plan);
    const { roomDetails = [] } = await send<Confirmed>(
      company,
      `${booking}/confirmReservation`,
      wish(hotelCode, rate, { customerZRNumber: number }),
      token,
    );
    // The name is given in lower case and without its umlaut on purpose: the look-up has to find
    // the booking all the same.
    const { retrieve } = await ask<RetrieveReservationResponse>(company, `${booking}/retrieveReservation`, {
      confirmation: roomDetails[0]?.confirmation ?? '',
      firstName: 'ada',
      lastName: 'Bjork',
    });
    // The look-up tells amounts as texts with two decimals while the rates hold numbers, hence
    // toFixed. A rate without points must come back with 0.
    expect(retrieve?.rooms[0]).toMatchObject({
      TotalBeforeTax: rate.totalAmountBeforeTax.toFixed(2),
      TotalAfterTax: rate.totalAmountAfterTax.toFixed(2),
      points: rate.totalRedemptionQuantity ?? 0,
      RatePlanCode: plan,
    });
  });

  test('taxes and fees add up to the total, night by night', async () => {
    const company = open();
    for (const hotelCode of (await findOpenHotels(company)).slice(0, 40)) {
      for (const rate of await getRates(company, hotelCode, '06-02-2026', '06-05-2026')) {
        const taxes = rate.taxes.reduce((sum, { amount, effectiveDate, expireDate }) => {
          // A charge's amount is for one night and its last date counts too, so 2 June to 4 June
          // is two days apart plus 1, three nights. A charge of 5.00 then adds 500 × 3 = 1500
          // cents.
          const nights = (Date.parse(expireDate) - Date.parse(effectiveDate)) / 86_400_000 + 1;
          return sum + cents(amount) * nights;
        }, 0);
        expect(cents(rate.totalAmountBeforeTax) + taxes).toBe(cents(rate.totalAmountAfterTax));
      }
    }
  });

  test('the rooms of one booking add up to its price', async () => {
    const company = open();
    const hotelCode = firstOf(await findOpenHotels(company));
    // Five adults can't be split evenly over two rooms, so this booking shows whether the parts
    // still add up when the rooms differ. The order below repeats the same numbers under the
    // booking's own field names.
    const party = { adultCount: '5', roomTypeNumberOfUnits: '2' };
    const rate = findRate(await getRates(company, hotelCode, '06-02-2026', '06-05-2026', party), 'RROD');
    const order = wish(hotelCode, rate, { noOfRooms: '2', noOfAdults: '5' });
    const { roomDetails = [] } = await send<Confirmed>(company, `${booking}/confirmReservation`, order);
    // Each room gets its own confirmation and is looked up by itself.
    expect(roomDetails).toHaveLength(2);
    let total = 0;
    for (const { confirmation } of roomDetails) {
      const query = { confirmation, firstName: 'Ada', lastName: 'Björk' };
      const found = await ask<RetrieveReservationResponse>(company, `${booking}/retrieveReservation`, query);
      total += cents(found.retrieve?.rooms[0]?.TotalAfterTax ?? 0);
    }
    expect(total).toBe(cents(rate.totalAmountAfterTax));
  });
});

/**
 * Asks for the rates afresh on each call, so it shows how many rooms are left at that moment. The
 * dates must match those of the booking under test.
 */
const getUnits = async (company: Company, hotelCode: string, { ratePlanCode, roomTypeCode }: RoomRate) =>
  findRate(await getRates(company, hotelCode, '06-02-2026', '06-05-2026'), ratePlanCode, roomTypeCode).numberOfUnits;

/**
 * Despite its name it can read the canceled stays too. A list that the answer lacks counts as
 * empty.
 */
const listFuture = async (company: Company, token: string, list: 'future' | 'cancelled' = 'future') => {
  const path = '/ZORServices/loyalty/V4/member/reservations';
  const { body } = await ask<{ body: MemberReservationsBody }>(company, path, {}, token);
  return body.reservations[list]?.map((stay) => stay.confirmationNumber) ?? [];
};

describe('what a request changes, every later answer shows', () => {
  let folder: string;
  beforeEach(() => {
    // Every test gets a new folder, so no state file reaches the next one.
    folder = mkdtempSync(join(tmpdir(), 'company-'));
  });
  afterEach(() => rmSync(folder, { recursive: true }));

  test('a booking takes a room, joins the member’s stays, survives a restart, and a cancellation gives it back', async () => {
    const stateFile = join(folder, 'state.json');
    const first = open({ stateFile });
    const { token, number } = await signIn(first, 'greta@guests.example');
    const hotelCode = firstOf(await findOpenHotels(first));
    const rate = findRate(await getRates(first, hotelCode, '06-02-2026', '06-05-2026'), 'RROD');
    const order = wish(hotelCode, rate, { customerZRNumber: number });
    const { roomDetails = [] } = await send<Confirmed>(first, `${booking}/confirmReservation`, order);
    const confirmation = roomDetails[0]?.confirmation ?? '';
    // The count is compared with the one taken before the booking: one room fewer, neither the
    // same nor two.
    expect(await getUnits(first, hotelCode, rate)).toBe(rate.numberOfUnits - 1);

    // A second company on the same file plays the restart. The two share no memory, so the booking
    // must come from the file, and the token given by the first has to be accepted by the second.
    const second = open({ stateFile });
    expect(await listFuture(second, token)).toContain(confirmation);
    expect(await getUnits(second, hotelCode, rate)).toBe(rate.numberOfUnits - 1);

    // No token is sent: the confirmation and the guest's name are enough to cancel.
    const canceled = await send(second, `${booking}/cancelReservation`, {
      confirmation,
      firstName: 'Ada',
      lastName: 'Björk',
    });
    expect(canceled).toMatchObject({ status: 'OK', cancellation: expect.any(String) as string });
    expect(await getUnits(second, hotelCode, rate)).toBe(rate.numberOfUnits);
    expect(await listFuture(second, token)).not.toContain(confirmation);
    expect(await listFuture(second, token, 'cancelled')).toContain(confirmation);
  });

  test('points are paid with a booking and come back with its cancellation; too few refuse it', async () => {
    const company = open();
    const { token, number } = await signIn(company, 'theo@guests.example');
    // Reads the balance from the profile each time, as the member would see it, instead of working
    // it out from the booking.
    const getPoints = async () => {
      const query = { includeCurrencies: 'true' };
      const path = '/ZORServices/loyalty/V4/member/profile';
      return (await ask<{ currencies: { available: number }[] }>(company, path, query, token)).currencies[0]?.available;
    };
    const hotelCode = firstOf(await findOpenHotels(company));
    const rate = findRate(await getRates(company, hotelCode, '06-02-2026', '06-05-2026'), 'SRB');
    const before = (await getPoints()) ?? 0;
    const order = wish(hotelCode, rate, { customerZRNumber: number });
    const { roomDetails = [] } = await send<Confirmed>(company, `${booking}/confirmReservation`, order, token);
    expect(await getPoints()).toBe(before - (rate.totalRedemptionQuantity ?? 0));
    const own = { confirmation: roomDetails[0]?.confirmation ?? '', firstName: 'Ada', lastName: 'Björk' };
    await send(company, `${booking}/cancelReservation`, own);
    expect(await getPoints()).toBe(before);

    const poor = await signIn(company, 'nia@guests.example');
    // Only the member changes and the rest of the order stays as it was, so the refusal must come
    // from the balance.
    const poorOrder = { ...order, customerZRNumber: poor.number };
    const refused = await send<Confirmed>(company, `${booking}/confirmReservation`, poorOrder, poor.token);
    expect(refused).toEqual(expect.objectContaining({ errorText: "You don't have enough points for this stay." }));
    expect(refused.roomDetails).toBeUndefined();
  });

  // Each row spoils an order that would otherwise go through. The rows with too many rooms and
  // with past dates also leave out the total, so that a price that no longer fits isn't a second
  // reason to refuse them.
  test.each([
    ['a price that has changed', { totalAfterTax: '1.00' }],
    ['more rooms than are left', { noOfRooms: '9', noOfAdults: '9', totalAfterTax: '' }],
    ['a room that the hotel lacks', { roomTypeCode: 'XX1' }],
    ['dates that have passed', { checkInDate: '04/01/2026', checkOutDate: '04/02/2026', totalAfterTax: '' }],
    ['no name', { customerLastName: '' }],
    ['a hotel of another brand', { propertyID: 'XX00000' }],
    ['a date in another form', { checkInDate: '2026-06-02' }],
    ['points for a price in money', { propertyTierPoints: '15000' }],
  ])('%s books nothing and says why', async (_name, fault) => {
    const company = open();
    const hotelCode = firstOf(await findOpenHotels(company));
    // The last row needs a price in money to offer points for, so rates paid with points are
    // passed over.
    const rate = (await getRates(company, hotelCode, '06-02-2026', '06-05-2026')).findLast(
      (one) => !one.redemptionType,
    );
    if (!rate) throw new Error('No rate');
    const answer = await send<Confirmed>(company, `${booking}/confirmReservation`, wish(hotelCode, rate, fault));
    expect(answer).toEqual(expect.objectContaining({ status: 'Error', errorText: expect.any(String) as string }));
    // An error text alone wouldn't prove that nothing was booked; the answer must also carry no
    // rooms.
    expect(answer.roomDetails).toBeUndefined();
  });

  test('a damaged state file is put aside and the company begins anew', async () => {
    const stateFile = join(folder, 'state.json');
    // The JSON breaks off in the middle of a key, as after a write that was interrupted, so it
    // can't be parsed.
    writeFileSync(stateFile, '{"version":1,"mem');
    const lines: string[] = [];
    const company = open({ stateFile, say: (line) => lines.push(line) });
    // The complaint has to be the first line, so it is made while the company is being created,
    // before any request is logged.
    expect(lines[0]).toContain('could not be read');
    expect((await signIn(company, 'blake@guests.example')).number).toMatch(/^\d{9}Z$/);
  });
});

describe('nights that can’t be booked', () => {
  test('the calendar and the search agree on closed nights and minimum stays', async () => {
    const company = open();
    const codes = await findOpenHotels(company);
    const seen = new Set<string>();
    for (const hotelCode of codes.slice(0, 50)) {
      const calendar = await ask<CalendarRetrieveData>(company, `${availability}/calendarRetrieve`, {
        hotelCode,
        ...range('06-12-2026', '06-20-2026'),
        adultCount: '2',
      });
      const { status } = readNights(calendar).get('2026-06-13') ?? {};
      // The search is for a single night, the 13th. That is why a night with a minimum stay counts
      // as unavailable here just like a closed one.
      const [stay] = await summarise(company, hotelCode, '06-13-2026', '06-14-2026');
      expect([hotelCode, stay?.basicPropertyInfo.availabilityStatus]).toEqual([
        hotelCode,
        status === 'Open' ? 'Available' : 'UnAvailable',
      ]);
      seen.add(status ?? '');
    }
    // Proves that the 50 hotels showed all three cases; without it the test could pass on open
    // nights alone. A night missing from the calendar would add an empty status and fail here.
    expect([...seen].toSorted()).toEqual(['Close', 'MinStay', 'Open']);
  });
});

describe('places', () => {
  // Only the first suggestion is compared, so the rows test the ranking as well as the match. They
  // cover beginnings of names, a complete description, capitals and a name typed without its
  // accents.
  test.each([
    ['(cities)', 'orla', 'Orlando, FL, USA'],
    ['(cities)', 'Orlando, FL, USA', 'Orlando, FL, USA'],
    ['(cities)', 'mün', 'Munich, Germany'],
    ['(cities)', 'NEW YORK', 'New York City, NY, USA'],
    ['(cities)', 'sao paulo', 'São Paulo, Brazil'],
    ['(regions)', 'flor', 'Florida, USA'],
    ['', 'par', 'Paris, France'],
  ])('%s "%s" finds %s first', async (types, input, expected) => {
    const path = '/maps/api/place/autocomplete/json';
    const { predictions } = await ask<{ predictions: { description: string; place_id: string }[] }>(open(), path, {
      input,
      types,
    });
    expect(predictions[0]?.description).toBe(expected);
  });

  test.each([
    ['place/autocomplete/json?types=(cities)&input=Münch', 'München, Deutschland'],
    ['place/autocomplete/json?types=(regions)&input=Bayern', 'Bayern, Deutschland'],
    ['geocode/json?latlng=48.2,16.37', 'Wien, Österreich'],
  ])('for a German reader %s names %s', async (question, expected) => {
    const headers = { 'Accept-Language': 'de-DE,de;q=0.9' };
    const answer = await (await open().request(`/maps/api/${question}`, { headers })).text();
    // Suggestions and geocoding name a place in different fields. Searching the raw text for
    // whichever comes first lets one test read both.
    expect(/"(?:description|formatted_address)":"([^"]+)"/.exec(answer)?.[1]).toBe(expected);
  });

  test('a position in a district is named after its city', async () => {
    const { results } = await ask<{ results: { formatted_address: string }[] }>(open(), '/maps/api/geocode/json', {
      latlng: '51.496,-0.111',
    });
    expect(results[0]?.formatted_address).toBe('London, UK');
  });
});

describe('trouble on request', () => {
  // This address answers success without a sign-in, so anything else in its answer comes from the
  // trouble.
  const path = '/ZORServices/loyalty/serviceNumber';

  const cases: [string, Partial<Trouble>, number, object][] = [
    ['an error status', { kind: 'httpError' }, 503, { message: 'Service Unavailable' }],
    ['a status and body of the test’s own', { kind: 'httpError', status: 401, body: { a: 1 } }, 401, { a: 1 }],
    ['the service’s own error', { kind: 'serviceError' }, 200, { Status: 'Error', ErrorCode: '0500' }],
    ['slow', { kind: 'slow', delayMs: 30 }, 200, { success: true }],
  ];
  // The trouble is set for one request only. The first answer must show it, and the two after it
  // must be normal again.
  test.each(cases)('%s', async (_name, trouble, status, body) => {
    const company = open();
    const request = { method: 'POST', body: JSON.stringify({ path, times: 1, ...trouble }) };
    await company.request('/mock/trouble', request);
    const start = performance.now();
    const answer = await company.request(path);
    expect(answer.status).toBe(status);
    expect(await answer.json()).toMatchObject(body);
    // For the slow case this asks for at least 30 − 1 = 29 milliseconds, leaving one for a timer
    // that fires a little early. The other cases have no delay and ask for 1 − 1 = 0.
    expect(performance.now() - start).toBeGreaterThanOrEqual((trouble.delayMs ?? 1) - 1);
    expect((await company.request(path)).status).toBe(200);
    expect(await (await company.request(path)).json()).toMatchObject({ success: true });
  });

  test('an answer is cut off in the middle', async () => {
    const company = open({ troubles: [{ path, kind: 'cutOff' }] });
    // The request itself succeeds and only reading the body fails, so the expectation is put on
    // text().
    await expect((await company.request(path)).text()).rejects.toThrow('Cut off');
  });

  test('a silent service answers nothing until its caller gives up', async () => {
    const company = open({ troubles: [{ path, kind: 'silent' }] });
    const caller = new AbortController();
    const answer = Promise.resolve(company.request(path, { signal: caller.signal })).then(() => 'answered');
    const silence = new Promise((resolve) => setTimeout(() => resolve('silence'), 50));
    // Whichever promise settles first wins, so 'silence' means that no answer came within 50
    // milliseconds.
    expect(await Promise.race([answer, silence])).toBe('silence');
    caller.abort();
    // After the abort the request has to settle; if it stayed open, the test would run into its
    // time limit here.
    await answer;
  });
});

describe('sign-in with OpenID Connect', () => {
  // The example of the standard that describes the exchange.
  const verifier = 'dBjftJeZ4CVP-mB92K27uhbUJU1p1r_wW1gFWFOEjXk';
  // The challenge is the base64url form of the verifier's SHA-256 hash, as S256 demands. The two
  // belong together, so neither can be changed alone.
  const query = {
    client_id: 'app',
    redirect_uri: 'http://localhost:8081/callback',
    state: 'xyz',
    code_challenge: 'E9Melhoa2OwvFrEMTJguCHaoeK1t8URWbuGJSstw-cM',
    code_challenge_method: 'S256',
  };
  const getCode = async (company: Company) => {
    const answer = await company.request('/authorize', makeForm({ ...query, email: 'dina@guests.example' }));
    // The code arrives in the address of the redirect, which is read from the header and not
    // followed. The state must come back unchanged, because the app uses it to match the answer to
    // its own request.
    const target = new URL(answer.headers.get('Location') ?? '');
    expect(target.searchParams.get('state')).toBe('xyz');
    return target.searchParams.get('code') ?? '';
  };
  const redeem = (company: Company, code: string, secret: string) =>
    company.request('/oauth/token', {
      method: 'POST',
      body: JSON.stringify({
        grant_type: 'authorization_code',
        code,
        code_verifier: secret,
        redirect_uri: query.redirect_uri,
      }),
    });

  test('a code gives tokens once, to the holder of its verifier', async () => {
    const company = open();
    const code = await getCode(company);
    const answer = await redeem(company, code, verifier);
    const tokens = (await answer.json()) as Tokens;
    const profile = await ask<{ firstName: string }>(
      company,
      '/ZORServices/loyalty/V4/member/profile',
      {},
      tokens.access_token,
    );
    expect(profile.firstName).toBe('Dina');
    expect((await redeem(company, code, verifier)).status).toBe(403);
    // Takes a fresh code, so the refusal is due to the wrong verifier and not to a code already
    // used.
    expect((await redeem(company, await getCode(company), 'another')).status).toBe(403);
    expect((await refresh(company, tokens.refresh_token)).status).toBe(200);
    expect((await refresh(company, 'refresh-unknown')).status).toBe(403);
  });

  test('whoever joined with an address stays signed in when the company begins anew', async () => {
    const path = '/ZORServices/loyalty/V4/member/profile';
    // Every open() here is another company that never saw this sign-in. The tokens, and those
    // renewed from them, must therefore be enough to bring the member back, with a first and last
    // name that fit the address.
    const tokens = await ask<Tokens>(open(), '/mock/login', { email: 'rosa.meier@guests.example' });
    const renewed = (await (await refresh(open(), tokens.refresh_token)).json()) as Tokens;
    for (const { access_token: token } of [tokens, renewed]) {
      // oxlint-disable-next-line no-await-in-loop
      expect(await ask(open(), path, {}, token)).toMatchObject({ firstName: 'Rosa', lastName: 'Meier' });
    }
  });

  const loyalty = '/ZORServices/loyalty/V4/member';
  // The services refuse an ended token in different ways: most with status 401, the promotions
  // with 200 and an error in the body, and the booking with 400 and a field of another name. The
  // app has to recognize each of them.
  test.each([
    ['GET', `${loyalty}/profile`, 401, { InternalErrorCode: '401' }],
    ['POST', `${loyalty}/update`, 401, { InternalErrorCode: '401' }],
    ['GET', `${loyalty}/promotions`, 200, { Status: 'Error', InternalErrorCode: '401' }],
    ['GET', `${availability}/detailRetrieve`, 401, { InternalErrorCode: '401' }],
    ['POST', `${booking}/modifyReservation`, 401, { InternalErrorCode: '401' }],
    ['POST', `${booking}/confirmReservation`, 400, { errorCode: '401' }],
  ])('a token lives an hour, or as long as a test wants: then %s %s refuses it', async (method, path, status, body) => {
    const company = open();
    const request = async (token: string) => {
      const answer = await company.request(path, { method, headers: { Authorization: `Bearer ${token}` } });
      return { status: answer.status, body: (await answer.json()) as object };
    };
    const refusal = { status, body };
    const clock = jest.spyOn(Date, 'now');
    // Sets the clock ahead and stops it there. Later calls start from the stopped time, so the
    // steps add up: 3590 seconds are still within the hour, and 11 more make 3601, just past it.
    const pass = (seconds: number) => clock.mockReturnValue(Date.now() + seconds * 1000);
    const { token } = await signIn(company, 'greta@guests.example');
    pass(3590);
    // Without its parameters the request may fail for another reason, so the test only rules out
    // this refusal.
    expect(await request(token)).not.toMatchObject(refusal);
    pass(11);
    expect(await request(token)).toMatchObject(refusal);

    const next = await signIn(company, 'greta@guests.example');
    await company.request('/mock/tokens', { method: 'POST', body: JSON.stringify({ seconds: 5 }) });
    // The clock hasn't moved since this sign-in, so the new lifetime also ends tokens that were
    // given out before it was set.
    expect(await request(next.token)).toMatchObject(refusal);
    // A token given out under the short lifetime works at first and is refused 6 seconds later,
    // one more than the 5 it was granted.
    const short = await signIn(company, 'greta@guests.example');
    expect(await request(short.token)).not.toMatchObject(refusal);
    pass(6);
    expect(await request(short.token)).toMatchObject(refusal);
    // Gives the real clock back; otherwise the tests that follow would run in a stopped hour.
    clock.mockRestore();
  });

  test.each(['https://elsewhere.example/steal', 'javascript:alert(1)', ''])(
    'codes never go to "%s"',
    async (address) => {
      const form = makeForm({ ...query, redirect_uri: address, email: 'dina@guests.example' });
      // The answer must be a plain 400: a redirect that carried the error would itself go to the
      // address being refused.
      expect((await open().request('/authorize', form)).status).toBe(400);
    },
  );
});
