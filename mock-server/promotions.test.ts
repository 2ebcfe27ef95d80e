/*
 * Tests promotions as a signed-in member meets them, from listing and registering to the counting
 * of nights and the refusals. Each test opens its own company, so a registration in one has no
 * effect on the next.
 */
import { ask, open, signIn, type Company } from './testing/guests';

const loyalty = '/ZORServices/loyalty/V4/member';

interface Promotion {
  promotionCode: string;
  registered: boolean;
  counters?: { target: number; progress: number; complete: boolean };
}

/**
 * Signs the guest in once and keeps the token for both calls, so that what register changes can be
 * seen by find in the same company.
 */
async function meet(company: Company, name: string) {
  const { token } = await signIn(company, `${name}@guests.example`);
  return {
    register: async (promotionCode: string) => {
      const headers = { Authorization: `Bearer ${token}` };
      const body = JSON.stringify({ promotionCode });
      const answer = await company.request(`${loyalty}/promotionRegister`, { method: 'POST', headers, body });
      return (await answer.json()) as { success?: boolean; ErrorCode?: string };
    },
    find: async (code: string) => {
      const { data } = await ask<{ data: Promotion[] }>(company, `${loyalty}/promotions`, {}, token);
      return data.find(({ promotionCode }) => promotionCode === code);
    },
  };
}

// Registering leaves greta's progress at 0, while dina comes already registered with 2 of 3
// nights. The code is sent in lower case here and must still match.
test('nights count from the registration on', async () => {
  const greta = await meet(open(), 'greta');
  expect(await greta.find('WEEKENDER')).toMatchObject({ registered: false, counters: { target: 3, progress: 0 } });
  expect(await greta.register('weekender')).toMatchObject({ success: true });
  expect(await greta.find('WEEKENDER')).toMatchObject({ registered: true, counters: { target: 3, progress: 0 } });
  const dina = await meet(open(), 'dina');
  expect(await dina.find('WEEKENDER')).toMatchObject({ registered: true, counters: { target: 3, progress: 2 } });
});

// An undefined refusal means that the answer carries no ErrorCode. CORVIANIGHTS stands here twice,
// since the same code is refused to greta and open to pavel.
test.each([
  ['greta', 'STAYTWICE', '1007'],
  ['greta', 'NOSUCHCODE', '1008'],
  ['greta', 'EARLYBIRD', '1009'],
  ['greta', 'CORVIANIGHTS', '1010'],
  ['pavel', 'CORVIANIGHTS', undefined],
  ['blake', 'STAYTWICE', undefined],
])('%s registers for %s and is refused with %s', async (name, code, refusal) => {
  const member = await meet(open(), name);
  expect((await member.register(code)).ErrorCode).toBe(refusal);
});
