/*
 * Drives the mock server's member endpoints by request and then reads the result back through a
 * later sign-in, profile or message list, so that a change counts only once the server has kept
 * it. Every test opens a company of its own, mostly signs in one of the known guests, and passes
 * that guest's token along as a bearer header. The small helpers at the top send updates and read
 * a member's tier, which serves as the mark of who is signed in: Gold is Greta, Blue is Nia.
 */
import { ask, booking, findRate, getRates, open, send, signIn, wish, type Company } from './testing/guests';

const loyalty = '/ZORServices/loyalty/V4/member';

/**
 * Leaves the status code aside and returns the parsed answer, so a refusal with `success: false`
 * can be compared just like a success.
 */
const update = async (company: Company, token: string, fields: object) =>
  (await (
    await company.request(`${loyalty}/update`, {
      method: 'POST',
      headers: { Authorization: `Bearer ${token}` },
      body: JSON.stringify(fields),
    })
  ).json()) as { success: boolean; message: string };

/**
 * Base of the two filter wishes below. Each changes a single field, `BedQuantity` or `CorpCode`,
 * and leaves the others as they are here.
 */
const room = { BedQuantity: 1, Smoking: false, CorpCode: null, accessible: false };

/**
 * Signs in anew with the address, so it shows both that the address still opens an account and
 * whose account that is.
 */
const getLevel = async (company: Company, email: string) => {
  const { token } = await signIn(company, email);
  const profile = await ask<{ currentTier: { description: string } }>(company, `${loyalty}/profile`, {}, token);
  return profile.currentTier.description;
};

test('a member who changes the address stays the same member under both, and nobody can take them', async () => {
  const company = open();
  const greta = await signIn(company, 'greta@guests.example');
  const changeEmail = (token: string, email: string) =>
    update(company, token, { updateEmail: true, emails: [{ email }] });
  expect(await changeEmail(greta.token, 'oduya@home.example')).toMatchObject({ success: true });
  // The capital G is on purpose: the former address must still lead to Greta, however its letters
  // are written.
  expect(await getLevel(company, 'Greta@guests.example')).toBe('Gold');
  expect(await getLevel(company, 'oduya@home.example')).toBe('Gold');

  const nia = await signIn(company, 'nia@guests.example');
  // Greta's former address, her new one in other letters, and one that belongs to a third member:
  // all three count as taken.
  for (const taken of ['greta@guests.example', 'ODUYA@home.example', 'theo@guests.example']) {
    // oxlint-disable-next-line no-await-in-loop
    expect(await changeEmail(nia.token, taken)).toMatchObject({
      success: false,
      message: 'This email address is already in use.',
    });
  }
  expect(await getLevel(company, 'nia@guests.example')).toBe('Blue');
});

// Rows may be null or hold an empty address. For the email that means a refusal, whereas null rows
// among addresses and aliases still end in success.
test.each([
  ['an empty row', { updateEmail: true, emails: [null] }, 'Please enter a valid email address.'],
  ['a row without an address', { updateEmail: true, emails: [{ email: '' }] }, 'Please enter a valid email address.'],
  [
    'empty rows elsewhere',
    { updateAddress: true, addresses: [null], updateAlias: true, aliases: [null] },
    'Member updated successfully.',
  ],
])('a profile update with %s breaks nothing', async (_name, fields, message) => {
  const company = open();
  const { token } = await signIn(company, 'greta@guests.example');
  expect((await update(company, token, fields)).message).toBe(message);
  // Signing in once more shows that the odd rows left the account readable.
  expect(await getLevel(company, 'greta@guests.example')).toBe('Gold');
});

// The first entry is the endpoint's last path segment, as wishes can arrive through two of them.
test.each([
  ['update', { updatePreferences: true, preferences: [{ preferenceRuleDetailCode: 'BUSTRAVTYPE', value: 'Pirate' }] }],
  ['update', { updatePreferences: true, preferences: [{ preferenceRuleDetailCode: 'BRAND_PREF_TYPE', value: 'XX' }] }],
  ['preferences', { type: 'FilterCriteria', action: 'ADD', data: { ...room, BedQuantity: 3 } }],
  ['preferences', { type: 'FilterCriteria', action: 'ADD', data: { ...room, CorpCode: '12345' } }],
])('a wish that nobody can grant is refused and not kept: %s %j', async (operation, fields) => {
  const company = open();
  const { token } = await signIn(company, 'greta@guests.example');
  const headers = { Authorization: `Bearer ${token}` };
  const post = async (path: string, body: object) =>
    (await company.request(`${loyalty}/${path}`, { method: 'POST', headers, body: JSON.stringify(body) })).text();
  // Reads the wishes from both places that report them, since a refused one might turn up in just
  // one.
  const read = async () => [
    await post('preferences', { action: 'GET' }),
    await ask(company, `${loyalty}/profile`, {}, token),
  ];
  const before = await read();
  // The answer is compared as text, so the message is found whatever the shape of the body around
  // it.
  expect(await post(operation, fields)).toContain('We can’t keep this preference.');
  expect(await read()).toEqual(before);
});

test('a token that has run out opens nothing', async () => {
  const company = open();
  const { token } = await signIn(company, 'greta@guests.example');
  const [head, payload = '', signature] = token.split('.');
  const claims = JSON.parse(Buffer.from(payload, 'base64url').toString()) as object;
  const expired = Buffer.from(JSON.stringify({ ...claims, exp: 1_700_000_000 })).toString('base64url');
  const headers = { Authorization: `Bearer ${head}.${expired}.${signature}` };
  expect((await company.request(`${loyalty}/profile`, { headers })).status).toBe(401);
});

test('a message to member services is kept as it was written, and an empty one refused', async () => {
  const company = open();
  const { token } = await signIn(company, 'greta@guests.example');
  // Returns all messages kept so far, not just the one sent.
  const write = async (body: string) => {
    const message = { to: 'privacy@zandoro.example', subject: 'Request', body };
    const headers = { Authorization: `Bearer ${token}` };
    await company.request(`${loyalty}/sendMessage`, { method: 'POST', headers, body: JSON.stringify(message) });
    return ask<{ messages: { body: string }[] }>(company, '/mock/messages');
  };
  // A single space counts as empty.
  expect((await write(' ')).messages).toEqual([]);
  // The closing line break must survive, so blanks may matter for the refusal but not be cut from
  // what is kept. The array must also match in length: the blank message from before isn't in it.
  expect((await write('Greta\n\nReason:\n')).messages).toMatchObject([{ body: 'Greta\n\nReason:\n' }]);
});

const getProfile = async (company: Company, email: string) =>
  ask<object>(company, `${loyalty}/profile`, {}, (await signIn(company, email)).token);

test('who joins with the form is known by all that it says, and only once', async () => {
  const company = open();
  // Both what is sent and what the profile must contain. The email is left out because `join`
  // tries the same person under several addresses.
  const told = {
    firstName: 'Jonas',
    lastName: 'Weber',
    addresses: [{ typeCode: 'Business', address1: '', address2: '', city: 'Köln', stateCode: '', countryCode: 'DE' }],
    phones: [{ phoneNumber: '+4922112345678', typeCode: 'Work' }],
    preferences: [{ preferenceRuleCode: 'CP', preferenceRuleDetailCode: 'CP_LANG_PREF', value: 'de-de' }],
    enrollmentCode: 'SPRING',
    promotionCode: 'PARTNER7',
  };
  const join = async (email: string) => {
    const body = JSON.stringify({ ...told, emails: [{ email }] });
    return (await company.request(`${loyalty}/enroll`, { method: 'POST', body })).json();
  };
  expect(await join('jonas@guests.example')).toMatchObject({ success: true });
  expect(await getProfile(company, 'jonas@guests.example')).toMatchObject(told);
  // The first address joined a moment ago, here with a capital letter; the second belonged to a
  // member from the start.
  for (const taken of ['Jonas@guests.example', 'greta@guests.example']) {
    // oxlint-disable-next-line no-await-in-loop
    expect(await join(taken)).toMatchObject({ ErrorMessage: 'This email address is already in use.' });
  }
});

test('who joins with a booking lives where the booking says, and agrees to what it says', async () => {
  const company = open();
  const rate = findRate(await getRates(company, '06929', '06-02-2026', '06-05-2026'), 'SZR1');
  // Only part of what the profile must show later: name, street and email come with the order that
  // `wish` fills in.
  const joining = { zrLoginFlag: 'Y', customerCity: 'Lund', customerCountryCode: 'SE', customerPhone: '046 123 45' };
  await send(company, `${booking}/confirmReservation`, wish('06929', rate, { ...joining, optInOffers: 'yes' }));
  // The `yes` of `optInOffers` turns into a preference with the value `true`.
  expect(await getProfile(company, 'ada@guests.example')).toMatchObject({
    lastName: 'Björk',
    addresses: [{ address1: '1 Mill Lane', city: 'Lund', countryCode: 'SE' }],
    phones: [{ phoneNumber: '046 123 45' }],
    preferences: [{ preferenceRuleDetailCode: 'CP_3RD_PARTY_MARKETING', value: 'true' }],
  });
});
