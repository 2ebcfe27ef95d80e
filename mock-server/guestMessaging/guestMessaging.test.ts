/*
 * Plays guests through check-in, key, tips, extras, check-out and chat by posting form fields to
 * the addresses of the views, and checks the outcome through the separate lookups of stay, keys
 * and check-out. `findStay` supplies the confirmation number and last name that the addresses are
 * built from, and `describe` boils the lookups down to a short text such as `in,pending`. The
 * steps of the long test build on each other within one company, so their order matters.
 */
import type { ViewNotice } from '@/platform/guestMessaging/localCompany/notices';

import { ask, type Company, open, send } from '../testing/guests';

interface Member {
  email: string;
  name: string;
  stays: string[];
}
interface Answer {
  content?: string;
  problem?: string;
  notices?: ViewNotice[];
}

/** The stay that is under way, as the vendor's views and lookups name it. */
async function findStay(company: Company, firstName: string) {
  const { members } = await ask<{ members: Member[] }>(company, '/mock/members');
  const member = members.find(({ email }) => email.startsWith(firstName));
  // Takes the member's fourth stay and the part before its first space. An unknown name gives
  // empty strings here, not an error.
  const [confirmationNumber = ''] = member?.stays[3]?.split(' ') ?? [];
  return { confirmationNumber, lastName: member?.name.split(' ').at(-1) ?? '' };
}

type Stay = Awaited<ReturnType<typeof findStay>>;

const address = (view: string, stay: object) =>
  `/guest-messaging/views/${view}?${new URLSearchParams({ ...stay }).toString()}`;

/**
 * Each run of tags and white space becomes one space, so `<b>Total</b> $12.00` reads ` Total
 * $12.00` and `readTotal` finds the amount.
 */
const readView = async (company: Company, view: string, stay: Stay) =>
  (await (await company.request(address(view, stay))).text()).replaceAll(/(?:<[^>]*>|\s)+/g, ' ');

const fill = (company: Company, view: string, stay: object, fields: Record<string, string>) =>
  send<Answer>(company, address(view, stay), fields);

async function describe(company: Company, { confirmationNumber, lastName }: Stay) {
  const path = `/guest-messaging/stays/${confirmationNumber}`;
  const { isCheckedIn, checkOut } = await ask<{ isCheckedIn: boolean; checkOut: { slug: string } }>(company, path, {
    lastName,
  });
  const keys = await ask<{ status: string }[]>(company, `${path}/keys`);
  const left = await ask<{ completedAt?: string }>(company, `/guest-messaging/check-outs/${checkOut.slug}`);
  // False and undefined parts drop out: a guest who has not checked in and has no key gives an
  // empty text.
  return [isCheckedIn && 'in', ...keys.map(({ status }) => status), left.completedAt && 'left'].filter(Boolean).join();
}

/** In cents. */
const readTotal = (bill: string) => Math.round(Number(/Total \$([\d.,]+)/.exec(bill)?.[1]?.replace(',', '')) * 100);

test.each([
  ['blake', ''],
  ['greta', ''],
  ['odile', 'in'],
  ['pavel', 'in,pending'],
  ['dina', 'in,activated'],
  ['amos', 'in,activated'],
])('%s has come so far with the stay: "%s"', async (name, expected) => {
  const company = open();
  expect(await describe(company, await findStay(company, name))).toBe(expected);
});

test('a guest checks in, opens the door, thanks the team and leaves with one bill', async () => {
  const company = open();
  const stay = await findStay(company, 'greta');

  expect(await fill(company, 'check-in', stay, { arrival: '1' })).toEqual({ problem: expect.stringMatching(/rules/) });
  expect((await fill(company, 'check-in', stay, { rules: 'true' })).content).toMatch(/Your ID/);
  expect(await fill(company, 'check-in', stay, { number: '?' })).toEqual({ problem: expect.stringMatching(/number/) });
  // Accepting the rules and sending a bad number has not checked the guest in; the valid number
  // below does, and brings a pending key with it.
  expect(await describe(company, stay)).toBe('');
  const { notices } = await fill(company, 'check-in', stay, { number: 'C01X00T47' });
  expect(notices?.at(-1)).toEqual({ kind: 'complete' });
  expect(await describe(company, stay)).toBe('in,pending');

  await fill(company, 'key', stay, { wish: 'activate' });
  expect(await describe(company, stay)).toBe('in,activated');

  const before = await readView(company, 'check-out', stay);
  expect((await fill(company, 'tips', stay, { amount: '5', other: '0' })).problem).toMatch(/\$1\.00 to \$500\.00/);
  await fill(company, 'tips', stay, { amount: '5', other: '7,50' });
  await fill(company, 'tips', stay, { amount: '5' }); // the first answer was lost
  await fill(company, 'extras', stay, { id: 'late-checkout-1' });
  await fill(company, 'extras', stay, { id: 'late-checkout-2' });
  // Whatever else is on the bill stands in both readings and cancels out, which leaves tips and
  // extras: 3250 cents, or $32.50.
  expect(readTotal(await readView(company, 'check-out', stay)) - readTotal(before)).toBe(3250);

  // This form is addressed by the slug alone, without the guest's last name.
  const checkOutSlug = `check-out-${stay.confirmationNumber}`;
  expect((await fill(company, 'check-out', { checkOutSlug }, {})).notices).toEqual([{ kind: 'complete' }]);
  // After check-out the list of keys is empty, so `activated` is gone.
  expect(await describe(company, stay)).toBe('in,left');
  expect(await readView(company, 'key', stay)).toMatch(/Your Key Has Ended/);
});

test('what guests write is kept as they wrote it, and the hotel answers in their language', async () => {
  const company = open();
  const stay = { ...(await findStay(company, 'greta')), language: 'de-DE' };
  await fill(company, 'chat', stay, { text: '<b>WLAN?</b>' });
  const page = await (await company.request(address('chat', stay))).text();
  // The `s` flag lets `.` run across lines, and the pattern also fixes the order: greeting, the
  // guest's text, the hotel's answer.
  expect(page).toMatch(/Guten Tag, Greta!.*&lt;b&gt;WLAN\?&lt;\/b&gt;.*Das Netz heißt ZandoroGuest/s);
});

test('a stay is shown to its own guest only', async () => {
  const company = open();
  const { confirmationNumber } = await findStay(company, 'greta');
  // The number is right and only the name is wrong; the page and the lookup must both answer 404.
  const stranger = { confirmationNumber, lastName: 'Moreno' };
  expect((await company.request(address('chat', stranger))).status).toBe(404);
  expect((await company.request(`/guest-messaging/stays/${confirmationNumber}?lastName=Moreno`)).status).toBe(404);
});

test('a test puts a stay into any phase', async () => {
  const company = open();
  const wish = { email: 'greta@guests.example', phase: 'checkout-complete' };
  await send(company, '/mock/stay-phase', wish);
  expect(await describe(company, await findStay(company, 'greta'))).toBe('in,left');
});
