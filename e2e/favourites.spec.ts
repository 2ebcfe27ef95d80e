/*
 * Follows one heart on the search results through sign-in, a reload and a failed removal, against
 * a mock company that is reset before each test so that no favourite is left over.
 */
import { searchFor } from './searchFor';
import { expect, test } from './test';

const added = { name: 'Remove from Favorites' };
const preferences = '/ZORServices/loyalty/V4/member/preferences';

test.beforeEach(({ company }) => company.reset());

test("a guest's heart leads to the sign-in and is kept; one that cannot be stored goes out again", async ({
  page,
  company,
}) => {
  await page.goto('/?skipSplash=true');
  await searchFor(page, 'Miami, FL, USA');
  // The wait for the popup starts before the press, or a quick popup could be missed.
  const opening = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Add to Favorites' }).first().click();
  const provider = await opening;
  await provider.getByRole('button', { name: 'Greta' }).click();
  await expect(page.getByRole('button', added)).toHaveCount(1);

  await page.goto('/?skipSplash=true');
  await searchFor(page, 'Miami, FL, USA');
  await expect(page.getByRole('button', added)).toHaveCount(1);

  // The trouble is set before the press that runs into it: the heart goes out at once and comes
  // back when the request has failed.
  await page.request.post(`${company.address}/mock/trouble`, { data: { path: preferences, kind: 'httpError' } });
  await page.getByRole('button', added).click();
  await expect(page.getByRole('button', added)).toHaveCount(0);
  await expect(page.getByRole('button', added)).toHaveCount(1, { timeout: 10_000 });
  await page.request.delete(`${company.address}/mock/trouble`);
});
