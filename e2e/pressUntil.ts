import type { Locator } from '@playwright/test';

import { expect } from './test';

/** The app ignores a press within half a second of the last one, so this one comes again until it has worked. */
export const pressUntil = (buttons: Locator, result: Locator) =>
  expect(async () => {
    const button = buttons.filter({ visible: true }).first();
    if (await button.isVisible()) await button.click({ timeout: 2000 });
    await expect(result.first()).toBeVisible({ timeout: 2000 });
  }).toPass();
