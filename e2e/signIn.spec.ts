import type { Page } from '@playwright/test';

import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

interface Member {
  name: string;
  number: string;
}

async function openAccount(page: Page) {
  await page.goto('/?skipSplash=true');
  await page.getByRole('tab', { name: /^(Account|Sign In)$/ }).click();
}

async function signInAs(page: Page, name: string) {
  const opening = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Sign in' }).click();
  const provider = await opening;
  await provider.getByRole('button', { name }).click();
  await provider.waitForEvent('close');
}

test('a member signs in, stays in over a reload and leaves nothing to the next one', async ({ page }) => {
  await openAccount(page);
  await signInAs(page, 'Greta');
  const greeting = page.getByRole('heading', { name: /^Hi, / });
  await expect(greeting).toHaveText('Hi, Greta!');
  const { members } = (await (await page.request.get('/mock/members')).json()) as { members: Member[] };
  const first = members.find(({ name }) => name.startsWith('Greta'))?.number ?? '';
  expect(first).not.toBe('');

  // The session is written a moment after it begins.
  const readKept = () => page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
  await expect.poll(readKept).toContain('eyJ');
  await openAccount(page);
  await expect(greeting).toHaveText('Hi, Greta!');

  await page.getByRole('button', { name: 'Sign out' }).click();
  await expect(page.getByRole('button', { name: 'Sign in' })).toBeVisible();
  await expect.poll(readKept).not.toContain('eyJ');
  expect(await readKept()).not.toContain(first);

  const requests: string[] = [];
  page.on('request', (request) => requests.push(JSON.stringify(request.headers())));
  await signInAs(page, 'Pavel');
  await expect(greeting).toHaveText('Hi, Pavel!');
  expect(requests.join()).not.toContain(`refresh-${first}`);
});

test('a guest who closes the sign-in window may try again', async ({ page }) => {
  await openAccount(page);
  const opening = page.waitForEvent('popup');
  const button = page.getByRole('button', { name: 'Sign in' });
  await button.click();
  await expect(button).toBeDisabled();
  await (await opening).close();
  await expect(button).toBeEnabled();
});

test('a browser that blocks the window is named as the reason', async ({ page }) => {
  await page.addInitScript(() => {
    window.open = () => null;
  });
  await openAccount(page);
  await page.getByRole('button', { name: 'Sign in' }).click();
  await expect(page.getByRole('alertdialog')).toContainText('Blocked');
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('button', { name: 'Sign in' })).toBeEnabled();
});

test('a run may begin as a member, and a sign-out holds', async ({ page }) => {
  await page.goto('/?skipSplash=true&e2eMockEmail=greta%40guests.example');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page.getByRole('tab', { name: 'Stays' }).click();
  await page.getByRole('tab', { name: 'Sign In' }).click();
  await expect(page.getByRole('button', { name: 'Sign in' })).toBeVisible();
});

test('a member who signs out in one tab is signed out in all', async ({ page, context }) => {
  await openAccount(page);
  await signInAs(page, 'Greta');
  const other = await context.newPage();
  await openAccount(other);
  const greeting = other.getByRole('heading', { name: 'Hi, Greta!' });
  await expect(greeting).toBeVisible();
  await page.getByRole('button', { name: 'Sign out' }).click();
  await expect(greeting).toBeHidden();
  await expect(other.getByRole('tab', { name: 'Sign In' })).toBeVisible();
});
