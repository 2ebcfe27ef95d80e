/*
 * Walks the company through time: each test keeps its state in a file in a new temporary folder
 * and opens the company again from that file under a later date, so a booking made in one opening
 * is there in the next. The first test compares a member's figures before a stay, on its last day
 * and after it; the second looks up a one-night hold today and tomorrow. The openings of a test
 * share the file, so their order matters.
 */
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import type { MemberProfileResponse } from '@/services/member/types';
import type { RetrieveReservationResponse } from '@/services/reservations/types';

import {
  ask,
  booking,
  type Company,
  type Confirmed,
  findOpenHotels,
  findRate,
  firstOf,
  getRates,
  open,
  send,
  signIn,
  wish,
} from './testing/guests';

/**
 * Level and nights are undefined when the profile has no tier, but points fall back to 0, so that
 * they can be compared as a number.
 */
const readFigures = async (company: Company, token: string) => {
  const profile = await ask<MemberProfileResponse>(company, '/ZORServices/loyalty/V4/member/profile', {}, token);
  const { currentTier, earningTier, currencies } = profile;
  return {
    level: currentTier?.description,
    nights: earningTier?.accruedAmount,
    points: currencies?.[0]?.available ?? 0,
  };
};

test('a stay brings its nights and points when it is over, once, and with them the next level', async () => {
  const stateFile = join(mkdtempSync(join(tmpdir(), 'company-')), 'state.json');
  const openOn = async (today: string) => {
    const company = open({ stateFile, today });
    const { token } = await signIn(company, 'blake@guests.example');
    return { company, token, figures: await readFigures(company, token) };
  };
  const { company, token, figures: before } = await openOn('2026-05-04');
  const hotelId = firstOf(await findOpenHotels(company));
  const rate = findRate(await getRates(company, hotelId, '06-02-2026', '06-05-2026'), 'RROD');
  const booked = await send<Confirmed>(company, `${booking}/confirmReservation`, wish(hotelId, rate), token);
  expect(booked.roomDetails).toHaveLength(1);
  // 5 June is the day of departure, and the stay must not count yet; its nights and points appear
  // on the 6th.
  expect((await openOn('2026-06-05')).figures).toEqual(before);

  const after = await openOn('2026-06-06');
  expect(after.figures).toMatchObject({ level: 'Gold', nights: 5 });
  expect(after.figures.points).toBeGreaterThan(before.points + 500);
  // Opening the same state another day later must not credit the stay a second time.
  expect((await openOn('2026-06-07')).figures).toEqual(after.figures);
});

test('a room is held for tonight only, earns nothing, and is somebody else’s the next day', async () => {
  const stateFile = join(mkdtempSync(join(tmpdir(), 'company-')), 'state.json');
  const company = open({ stateFile });
  const { token } = await signIn(company, 'blake@guests.example');
  const hotelId = '59234';
  const later = await getRates(company, hotelId, '05-05-2026', '05-06-2026');
  expect(later.map(({ ratePlanCode }) => ratePlanCode)).not.toContain('SMO1');

  const rate = findRate(await getRates(company, hotelId, '05-04-2026', '05-05-2026'), 'SMO1');
  expect(rate.qualifiedPoints).toBeUndefined();
  const order = { ...wish(hotelId, rate), checkInDate: '05/04/2026', checkOutDate: '05/05/2026' };
  const hold = (changes: object) =>
    send<Confirmed>(company, `${booking}/confirmReservation`, { ...order, ...changes }, token);
  // Takes a rate offered for 4 May and asks for the following night with it: the booking itself
  // has to refuse, not just the list of rates.
  expect((await hold({ checkInDate: '05/05/2026', checkOutDate: '05/06/2026' })).roomDetails).toBeUndefined();
  const confirmation = (await hold({})).roomDetails?.[0]?.confirmation ?? '';

  const own = { confirmation, firstName: 'Ada', lastName: 'Björk' };
  const lookUp = async (today: string) =>
    (await ask<RetrieveReservationResponse>(open({ stateFile, today }), `${booking}/retrieveReservation`, own))
      .retrieve;
  expect((await lookUp('2026-05-04'))?.cancellation).toBe('');
  // Only the date differs from the lookup above; no cancellation was sent in between.
  expect((await lookUp('2026-05-05'))?.cancellation).toBe(`${confirmation}X`);
});
