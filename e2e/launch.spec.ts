import type { Page } from '@playwright/test';

import { expect, test } from './test';

const findTab = (page: Page, name: string) => page.getByRole('tab', { name });
const answerQuestions = async (page: Page) => {
  await expect(page.getByText('countries.')).toBeVisible();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText('Use Digital Key')).toBeVisible();
  await page.getByRole('button', { name: 'Continue' }).click();
};

test('a first launch asks its questions, and the next one leads home by itself', async ({ page }) => {
  await page.goto('/');
  await answerQuestions(page);
  await page.getByRole('button', { name: 'Skip' }).click();
  await expect(findTab(page, 'Explore')).toBeVisible();

  await page.reload();
  await expect(page.getByText('hotels.')).toBeVisible();
  await findTab(page, 'Book').click();
  await expect(page.getByText('Where to next?').filter({ visible: true })).toBeVisible();
});

test('a member is greeted, and finds the picture again on the home page', async ({ page }) => {
  await page.goto('/?e2eMockEmail=greta@guests.example');
  const handoff = page.getByTestId('home-hero-handoff-overlay');
  const isSeen = handoff.waitFor(); // it is there for a moment only
  await answerQuestions(page);
  await expect(page.getByText('Welcome Back, Greta!')).toBeVisible();
  await expect(page.getByText('26,400')).toBeVisible();
  await isSeen;
  await expect(handoff).toBeHidden();
  await expect(findTab(page, 'Explore')).toBeVisible();
});

test('who would like to join may come back', async ({ page }) => {
  await page.goto('/');
  await answerQuestions(page);
  await page.getByRole('button', { name: 'Join for Free' }).click();
  await expect(page.getByRole('button', { name: 'Skip' })).toBeHidden();
  await page.goBack();
  await page.getByRole('button', { name: 'Skip' }).click();
  await expect(findTab(page, 'Explore')).toBeVisible();
});

test('a company that never answers keeps nobody out', async ({ page, company }) => {
  const trouble = `${company.address}/mock/trouble`;
  const headers = { 'Content-Type': 'application/json' };
  // Only what the start waits for: a browser keeps six connections open to a host, and the pages need some too.
  for (const path of ['/graphql/execute.json/zandoro/travel-bundle', '/api/v1/languages', '/pictures']) {
    await fetch(trouble, { method: 'POST', headers, body: JSON.stringify({ path, kind: 'silent' }) });
  }
  await page.goto('/?e2eMockEmail=greta@guests.example');
  await answerQuestions(page);
  await findTab(page, 'Book').click();
  await expect(page.getByText('Where to next?').filter({ visible: true })).toBeVisible();
  await fetch(trouble, { method: 'DELETE' });
});
