import { expect, test } from './test';

const member = '/?skipSplash=true&e2eMockEmail=blake@guests.example';

test('nothing on the home page moves while it loads', async ({ page }) => {
  await page.addInitScript(() => {
    const shifts: number[] = [];
    Object.assign(globalThis, { shifts });
    const note = (list: PerformanceObserverEntryList) =>
      shifts.push(...list.getEntries().map((entry) => (entry as PerformanceEntry & { value: number }).value));
    new PerformanceObserver(note).observe({ type: 'layout-shift', buffered: true });
  });
  await page.goto(member);
  await expect(page.getByText('Nights to Gold')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Your upcoming stay in' })).toBeVisible();
  await expect(page.getByText('For You, Blake')).toBeVisible();
  const shifts = await page.evaluate(() => (globalThis as unknown as { shifts: number[] }).shifts);
  expect(shifts.reduce((sum, shift) => sum + shift, 0)).toBeLessThan(0.001);
});

test('the home page leads to the next stay, to a search and into the programme', async ({ page }) => {
  await page.goto(member);
  await page.getByRole('button', { name: 'Your upcoming stay in' }).click();
  await expect(page.getByText('Confirmation #')).toBeVisible();
  await page.goBack();
  await page.getByRole('button', { name: 'Our Brands' }).click();
  await expect(page.getByRole('heading', { name: 'Our Brands' }).last()).toBeVisible();
  await page.goBack();
  // As the guest has left it: scrolled down to the brands.
  await expect(page.getByRole('button', { name: 'Our Brands' })).toBeInViewport();
  await page.getByRole('button', { name: 'Search', exact: true }).click();
  await expect(page.getByText('Current Location')).toBeVisible();
});

test('without its offers and texts the home page still leads on', async ({ page, company }) => {
  const trouble = `${company.address}/mock/trouble`;
  const headers = { 'Content-Type': 'application/json' };
  for (const path of ['/ee', '/content/cq:graphql', '/graphql/execute.json/zandoro/mobile-screens', '/pictures']) {
    await fetch(trouble, { method: 'POST', headers, body: JSON.stringify({ path, kind: 'httpError' }) });
  }
  await page.goto(member);
  await expect(page.getByText('Welcome Back, Blake!')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Your upcoming stay in' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'How Can We Help You?' })).toBeVisible();
  await fetch(trouble, { method: 'DELETE' });
});
