import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import type { MemberProfileResponse } from '@/services/member/types';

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
  expect((await openOn('2026-06-05')).figures).toEqual(before);

  const after = await openOn('2026-06-06');
  expect(after.figures).toMatchObject({ level: 'Gold', nights: 5 });
  expect(after.figures.points).toBeGreaterThan(before.points + 500);
  expect((await openOn('2026-06-07')).figures).toEqual(after.figures);
});
