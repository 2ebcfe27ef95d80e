/*
 * Checks the wallet through the company's own addresses: what the card form refuses, which cards
 * are kept for whom, and how pages treat hostile addresses. The cases start a company with
 * `open()` and post to `/wallet/add` and `/wallet/remove`. Members are recognised by the refresh
 * token that `openWallet` fetches after signing in; a request without it is a guest's.
 */
import { ask, open, signIn, type Company } from './testing/guests';

const page = '/content/mobile-app/mobile-app-web-views/mycheck-digital-wallet.html';

/**
 * Two tokens are involved: signing in gives the one that authorises the request, and the answer
 * holds the wallet's own, which the page and `/wallet` take.
 */
async function openWallet(company: Company, email: string) {
  const { token } = await signIn(company, email);
  const path = '/ZORServices/loyalty/V4/member/mycheckWidgetToken';
  return (await ask<{ refreshToken: string }>(company, path, {}, token)).refreshToken;
}

type Answer = { problem?: string; card?: { token: string }; cards?: { token: string; lastDigits: string }[] };

/**
 * `typed` is what stands in the form's fields; `others` lies beside it in the body, such as the
 * wallet's token or the accepted issuers.
 */
const add = async (company: Company, typed: object, others: object = {}) =>
  (await (
    await company.request('/wallet/add', { method: 'POST', body: JSON.stringify({ typed, ...others }) })
  ).json()) as Answer;

/**
 * Passes as it is; each case below spoils one field, so the problem named can only come from that
 * one.
 */
const visa = { number: '4111 1111 1111 1111', expires: '05/26', code: '123', name: 'Ada' };

// The first number misses the check digit: its Luhn sum is 31 instead of 30, which isn't a
// multiple of 10. The dates need a clock that stands in May 2026, when 05/26 is still good and
// 4/26 is over.
test.each([
  ['a slip of the finger', { number: '4111 1111 1111 1112' }, 'number'],
  ['a card that nobody issues', { number: '9111 1111 1111 1111' }, 'number'],
  ['an issuer that the app doesn’t take', { number: '3530 1113 3330 0000' }, 'issuer'],
  ['last month', { expires: '4/26' }, 'expires'],
  ['no month at all', { expires: '13/30' }, 'expires'],
  ['a short code', { code: '12' }, 'code'],
  ['everything right', {}, undefined],
])('%s: the form names the field', async (_name, change, problem) => {
  const answer = await add(open(), { ...visa, ...change }, { accepted: ['visa', 'amex'] });
  expect(answer.problem).toBe(problem);
  // An answer holds either a problem or a card, not both and not neither.
  expect(Boolean(answer.card)).toBe(!problem);
});

test('a member finds the own cards again, the newest first; a guest’s card is kept nowhere', async () => {
  const company = open();
  const token = await openWallet(company, 'greta@guests.example');
  const { cards = [] } = await add(company, visa, { token });
  // Only 1111 was added here; the other two were in this member's wallet from the start.
  expect(cards.map(({ lastDigits }) => lastDigits)).toEqual(['1111', '4242', '4444']);
  expect((await add(company, visa)).cards).toEqual([]);
  const read = async (query: string) => (await company.request(`${page}?${query}`)).text();
  expect(await read(`refresh_token=${token}`)).toContain('"lastDigits":"1111"');
  expect(await read('locale=de-de')).not.toContain('lastDigits');
  // The newest card comes first, so this removes the one just added.
  await company.request('/wallet/remove', { method: 'POST', body: JSON.stringify({ token, card: cards[0]?.token }) });
  expect(await read(`refresh_token=${token}`)).not.toContain('"lastDigits":"1111"');
});

test('what an address holds can’t become a script of the page', async () => {
  const attack = encodeURIComponent('</script><script>alert(1)</script>');
  const texts = await Promise.all(
    [`${page}?refresh_token=${attack}&amount=${attack}`, `/tv/reservation/barclays-apply.html?stateId=${attack}`].map(
      async (address) => (await open().request(address)).text(),
    ),
  );
  // Looks for the tag unescaped: the text itself may appear in the pages, as long as it can't
  // close a script and open another.
  expect(texts.join('')).not.toContain('<script>alert');
});
