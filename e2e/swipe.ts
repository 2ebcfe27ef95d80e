import type { Locator } from '@playwright/test';

/** A finger that goes to the left over something, so slowly that a browser knows no speed. */
export async function swipeSlowly(target: Locator) {
  const page = target.page();
  const { x, y, width, height } = (await target.boundingBox())!;
  await page.mouse.move(x + width * 0.9, y + height / 2);
  await page.mouse.down();
  for (const share of [0.8, 0.6, 0.4, 0.2]) {
    await page.mouse.move(x + width * share, y + height / 2);
    await page.waitForTimeout(60);
  }
  await page.mouse.up();
  await page.waitForTimeout(500); // it follows the finger at first, also when it jumps back
}
