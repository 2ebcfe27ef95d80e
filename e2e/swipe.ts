import type { Locator, Page } from '@playwright/test';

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

/** A real finger that goes to the left: the browser may take it for a way of its own. False when it did. */
export async function touchLeft(page: Page, y: number): Promise<boolean> {
  const taken = page.evaluate(
    () =>
      new Promise<string>((resolve) => {
        for (const end of ['pointerup', 'pointercancel']) {
          window.addEventListener(end, () => resolve(end), { capture: true, once: true });
        }
      }),
  );
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y }] });
  await touch('touchStart', 340);
  for (let x = 320; x >= 80; x -= 20) {
    // oxlint-disable-next-line no-await-in-loop
    await touch('touchMove', x);
  }
  await touch('touchEnd');
  return (await taken) === 'pointerup';
}
