import type { Page } from '@playwright/test';

/** Milliseconds from a press until another row stands first on the screen. */
export const measurePress = (page: Page, button: string, row: string): Promise<number> =>
  page.evaluate(
    async ([buttonId, rowId]) => {
      const readFirst = () => {
        const rows = [...document.querySelectorAll(`[data-testid="${rowId}"]`)];
        const placed = rows.map((element) => ({ element, top: element.getBoundingClientRect().top }));
        const inView = placed.filter(({ top }) => top >= 0).toSorted((a, b) => a.top - b.top);
        return inView[0]?.element.textContent;
      };
      const before = readFirst();
      const start = performance.now();
      const buttons = [...document.querySelectorAll<HTMLElement>(`[data-testid="${buttonId}"]`)];
      buttons.find((element) => element.getClientRects().length > 0)?.click(); // screens below may have one too
      // oxlint-disable-next-line no-await-in-loop
      while (readFirst() === before && performance.now() - start < 5000) await new Promise(requestAnimationFrame);
      return performance.now() - start;
    },
    [button, row],
  );

/**
 * Scrolls a list from its start to its end, or as far as it is told: the longest time without a new picture, and the most
 * rows at once.
 */
export const measureScroll = (page: Page, list: string, row: string, distance = Number.POSITIVE_INFINITY) =>
  page.evaluate(
    async ([listId, rowId, farthest]) => {
      const inside = [
        ...document.querySelectorAll<HTMLElement>(`[data-testid="${listId}"], [data-testid="${listId}"] *`),
      ];
      const scroller = inside.find((element) => /auto|scroll/.test(getComputedStyle(element).overflowY));
      if (!scroller) throw new Error('The list does not scroll');
      scroller.scrollTop = 0;
      await new Promise((resolve) => setTimeout(resolve, 500)); // its first rows are drawn anew
      let longest = 0;
      let mounted = 0;
      const isUnderWay = () =>
        scroller.scrollTop < farthest && scroller.scrollTop + scroller.clientHeight < scroller.scrollHeight - 1;
      for (let last = performance.now(); isUnderWay();) {
        scroller.scrollTop += 150;
        // oxlint-disable-next-line no-await-in-loop
        await new Promise(requestAnimationFrame);
        const now = performance.now();
        longest = Math.max(longest, now - last);
        last = now;
        mounted = Math.max(mounted, document.querySelectorAll(`[data-testid="${rowId}"]`).length);
      }
      return { longest, mounted };
    },
    [list, row, distance] as const,
  );
