import type { Page } from '@playwright/test';

const toSelector = (testID: string): string => `[data-testid="${testID}"]`;

/** Milliseconds from a press until what it opens has been painted; with "img", until the picture in it is there. */
export const timePress = (page: Page, button: string, opened: string, part: 'img' | '' = ''): Promise<number> =>
  page.evaluate(
    async ([pressed, awaited]) => {
      const element = document.querySelector<HTMLElement>(pressed);
      const start = performance.now();
      (element?.querySelector<HTMLElement>('[role="button"], input') ?? element)?.click();
      let found = document.querySelector(awaited);
      while (!found || (found instanceof HTMLImageElement && found.naturalWidth === 0)) {
        // oxlint-disable-next-line no-await-in-loop
        await new Promise(requestAnimationFrame);
        found = document.querySelector(awaited);
      }
      await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve, 0)));
      return performance.now() - start;
    },
    [toSelector(button), `${toSelector(opened)} ${part}`] as const,
  );
