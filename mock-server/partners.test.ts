/*
 * Logs a guest in at the mock company, posts the tokens as a form to a partner's address and
 * compares the status and the visible text of the answer with a table of expected cases.
 */
import { createCompany } from './app';

const company = createCompany({ today: '2026-05-04' });
const shop = '/sites/points.zandoro.pointspurchase.example/buy?from=app';
const travel = '/travel-packages/sso/zandoro/fpost';

async function visit(address: string, name: string, language = 'en') {
  const login = await company.request(`/mock/login?email=${name}@guests.example`);
  const tokens = (await login.json()) as { id_token: string; access_token: string };
  // Spreading an empty name adds no fields, so the nameless case posts the shop without tokens.
  const body = new URLSearchParams({ shop: 'gift-cards', ...(name && tokens) }).toString();
  const headers = { 'Accept-Language': language, 'Content-Type': 'application/x-www-form-urlencoded' };
  const page = await company.request(address, { method: 'POST', body, headers });
  return { status: page.status, text: (await page.text()).replaceAll(/<style>.*<\/style>|<[^>]*>/gs, ' ') };
}

test.each([
  [shop, 'greta', 'en', 200, /signed in as Greta Oduya.*26,400.*shop: gift-cards/s],
  [travel, 'dina', 'de', 200, /angemeldet als Dina .*148\.300/s],
  [shop, 'nia', 'en', 403, /only just joined/],
  [travel, '', 'en', 403, /don’t know who you are/],
])('%s knows %s', async (address, name, language, status, text) => {
  const page = await visit(address, name, language);
  expect(page).toEqual({ status, text: expect.stringMatching(text) });
  // A JWT begins with eyJ, because that is how base64 writes an opening brace and quote; none may
  // show in the page's text.
  expect(page.text).not.toMatch(/eyJ/);
});
