/*
 * Checks that a token in the settings decides whether errors are reported, what a report sends,
 * and what is masked in its text. The reporting module reads its settings while it loads, so each
 * case loads it afresh through open(). Masking keeps no state and is imported just once.
 */
import { hideSecrets } from './hideSecrets';

const mockIntake = { intakeHost: 'https://intake.example', clientToken: '', applicationId: 'zandoro' };

// The factory hands out the same object each time, so a token changed in it reaches the next load.
jest.mock('@/platform/settings/settings', () => ({ settings: { errorReporting: mockIntake } }));

/** The build decides whether the service is there. */
async function open(clientToken: string) {
  // The token must be in place before the import, which picks the reporter for good.
  jest.resetModules();
  mockIntake.clientToken = clientToken;
  return (await import('./errorReporting')).errorReporting;
}

test('without a token the build has no error reports', async () => {
  expect(await open('')).toBeNull();
});

test('an error is filed under its environment', async () => {
  const fetchSpy = jest.spyOn(globalThis, 'fetch').mockResolvedValue({ ok: true } as Response);
  const reporting = await open('pub-1');
  reporting?.configure('stage');
  await reporting?.addError({ message: 'No such room', stack: 'at Rooms', componentStack: 'in Rooms' });
  const [address, request] = fetchSpy.mock.lastCall ?? [];
  expect([address, request?.headers]).toEqual([
    'https://intake.example/api/v2/logs',
    expect.objectContaining({ 'DD-API-KEY': 'pub-1' }),
  ]);
  expect(JSON.parse(request?.body as string)).toEqual([
    expect.objectContaining({
      message: 'No such room',
      status: 'error',
      ddtags: expect.stringContaining('env:stage,'),
      error: { source: 'source', stack: 'at Rooms' },
      componentStack: 'in Rooms',
    }),
  ]);
});

// The last row stays whole: its column 2345678 has 7 digits, and a number is masked from 13 on, as
// the card's 16 are.
test.each([
  ['Refused eyJhbGciOi.eyJzdWIiOi.c2lnbmF0dXJl', 'Refused ***'],
  ['Authorization: Bearer abc.def-123456', 'Authorization: ***'],
  ['No member mira.lund+app@guest.example found', 'No member *** found'],
  ['Card 4111 1111 1111 1111 refused', 'Card *** refused'],
  [
    'GET https://www.zandoro.example/a?token=s3cret&page=2 failed',
    'GET https://www.zandoro.example/a?token=***&page=*** failed',
  ],
  ['undefined is not a function at index.bundle:1:2345678', 'undefined is not a function at index.bundle:1:2345678'],
])('%s', (text, expected) => {
  expect(hideSecrets(text)).toBe(expected);
});
