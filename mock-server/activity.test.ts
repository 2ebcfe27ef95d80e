/*
 * Checks that a member's balance equals what the entries of the activity add up to, whatever has
 * happened to the account. Each test opens a company of its own, signs a member in and passes the
 * token to `readPoints`, which asks for the profile and the activity and returns both figures side
 * by side. Two tests write to a state file and then open a second company on it with a later day,
 * so that a stay booked in the first has ended in the second. The tokens are not carried over; the
 * member signs in again.
 */
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import type { MemberActivityResponse, MemberProfileResponse } from '@/services/member/types';

import {
  ask,
  booking,
  type Company,
  type Confirmed,
  findOpenHotels,
  findRate,
  firstOf,
  getRates,
  makeForm,
  open,
  send,
  signIn,
  wish,
} from './testing/guests';

const members = '/ZORServices/loyalty/V4/member';
const claimPage = '/zandoro-rewards/claim-points';

/** The balance, and what the entries of the activity add up to. */
async function readPoints(company: Company, token: string) {
  const { currencies } = await ask<MemberProfileResponse>(company, `${members}/profile`, {}, token);
  const { data = [] } = await ask<MemberActivityResponse>(company, `${members}/activity`, {}, token);
  // Nights are entries too, but no points, so they are left out. A transaction that only spends
  // has no `earn`; it passes the filter, because undefined is not 'NIGHTS', and lowers the sum.
  const sum = data
    .flatMap(({ transactions = [] }) => transactions)
    .filter(({ earn }) => earn?.currencyTypeCode !== 'NIGHTS')
    .reduce((points, { earn, spend }) => points + (earn?.amount ?? 0) - (spend?.spendAmount ?? 0), 0);
  // `newest` is simply the first entry, so the tests that use it also rely on the answer being
  // sorted with the latest first.
  return { balance: currencies?.[0]?.available, sum, newest: data[0] };
}

test('every member’s activity adds up to the balance, on any day', async () => {
  for (const today of ['2026-05-04', '2026-11-30']) {
    const company = open({ today });
    for (const name of ['nia', 'blake', 'ines', 'greta', 'pavel', 'dina', 'theo', 'maren', 'amos', 'odile']) {
      /* oxlint-disable no-await-in-loop */
      const { token } = await signIn(company, `${name}@guests.example`);
      const { balance, sum } = await readPoints(company, token);
      // The name stands on both sides so that a failure tells which member is off.
      expect([name, sum]).toEqual([name, balance]);
      /* oxlint-enable no-await-in-loop */
    }
  }
});

test('it still does after an award night, its cancellation and a stay that has ended', async () => {
  // A fresh directory for each run, so no state of an earlier run is found there.
  const stateFile = join(mkdtempSync(join(tmpdir(), 'company-')), 'state.json');
  const company = open({ stateFile });
  const { token } = await signIn(company, 'dina@guests.example');
  const before = await readPoints(company, token);
  const hotelId = firstOf(await findOpenHotels(company));
  const rates = await getRates(company, hotelId, '06-02-2026', '06-05-2026');
  // Both bookings use the rates fetched once above; only the plan differs.
  const book = (plan: string) =>
    send<Confirmed>(company, `${booking}/confirmReservation`, wish(hotelId, findRate(rates, plan)), token);

  const award = await book('SRB');
  const paid = await readPoints(company, token);
  expect(paid.balance).toBeLessThan(before.balance ?? 0);
  expect(paid.sum).toBe(paid.balance);
  expect(paid.newest).toMatchObject({ typeDescription: 'Redemption', transactionDateTime: '2026-05-04T09:00:00Z' });

  const own = { confirmation: award.roomDetails?.[0]?.confirmation ?? '', firstName: 'Ada', lastName: 'Björk' };
  await send(company, `${booking}/cancelReservation`, own, token);
  // The cancellation must give back exactly what the award night took, in the balance and in the
  // entries alike.
  expect(await readPoints(company, token)).toMatchObject({ balance: before.balance, sum: before.balance });

  await book('RROD');
  // One day after the departure on 5 June. The stay from 2 to 5 June gives the three eligible
  // nights expected below.
  const later = open({ stateFile, today: '2026-06-06' });
  const after = await readPoints(later, (await signIn(later, 'dina@guests.example')).token);
  expect(after.sum).toBe(after.balance);
  expect(after.newest).toMatchObject({ typeDescription: 'Stay', stay: [{ eligibleNights: 3 }] });
});

test('a stay brings the bonus of the level before it, also when it lifts the member', async () => {
  const stateFile = join(mkdtempSync(join(tmpdir(), 'company-')), 'state.json');
  const company = open({ stateFile });
  const { token } = await signIn(company, 'greta@guests.example');
  const before = await readPoints(company, token);
  const hotelId = firstOf(await findOpenHotels(company, '06-02-2026', '06-08-2026'));
  const rate = findRate(await getRates(company, hotelId, '06-02-2026', '06-08-2026'), 'RROD');
  // Without this date the stay would be too short: the same helper gives three nights in the test
  // before. The booking takes slashes, the rates above take dashes.
  const sixNights = wish(hotelId, rate, { checkOutDate: '06/08/2026' });
  await send(company, `${booking}/confirmReservation`, sixNights, token);

  const later = open({ stateFile, today: '2026-06-09' });
  const { token: laterToken } = await signIn(later, 'greta@guests.example');
  const { currentTier } = await ask<MemberProfileResponse>(later, `${members}/profile`, {}, laterToken);
  const { balance = 0, newest } = await readPoints(later, laterToken);
  const earned = newest?.stay?.[0]?.earn?.amount ?? 0;
  // Checked first, for without the lift the last line would not show which level's bonus counts.
  expect(currentTier).toMatchObject({ tierCode: 'P' });
  // The stay's own `earn` is without the bonus, which is 10 percent, rounded. If 1,234 points were
  // earned, the balance would have to grow by 1,234 + 123 = 1,357.
  expect(balance - (before.balance ?? 0)).toBe(earned + Math.round(earned * 0.1));
});

test('a voucher brings its points once, and only to a member', async () => {
  const company = open();
  const { token } = await signIn(company, 'greta@guests.example');
  expect(await (await company.request(claimPage)).text()).toContain('Please sign in');
  const page = await company.request(`${claimPage}?voucherNumber=lake2500`, {
    headers: { Authorization: `Bearer ${token}` },
  });
  // The form carries the session from here on: the claims below send no Authorization header.
  // Without a match the session is empty.
  const [, session = ''] = /name="session" value="([^"]+)"/.exec(await page.text()) ?? [];
  const claim = async (voucherNumber: string) =>
    (await company.request(claimPage, makeForm({ session, voucherNumber }))).text();

  expect(await claim('nothing')).toContain('We don’t know this voucher number');
  expect(await claim('DUNE1000')).toContain('claimed already');
  // The space and the small letters must not matter, and the next claim, in capitals, must count
  // as the same voucher.
  expect(await claim(' lake2500')).toContain('You now have 28,900 points');
  expect(await claim('LAKE2500')).toContain('claimed already');
  expect(await readPoints(company, token)).toMatchObject({ balance: 28_900, sum: 28_900 });
});

test('German guests read what an entry was for; the types by which the app filters stay English', async () => {
  const company = open();
  const { token } = await signIn(company, 'greta@guests.example');
  const { data = [] } = await ask<MemberActivityResponse>(company, `${members}/activity`, { language: 'de-de' }, token);
  const types = new Set(data.map(({ typeDescription }) => typeDescription));
  expect([...types]).toEqual(expect.arrayContaining(['Stay', 'Adjustment', 'Partner', 'Redemption']));
  // Other descriptions may occur as well. The pattern wants some text after the colon, not just
  // the label.
  expect(data.map(({ description }) => description)).toEqual(
    expect.arrayContaining(['Mietwagen', expect.stringMatching(/^Prämiennächte: \S/)]),
  );
});
