import type { Page } from '@playwright/test';

const toSelector = (testID: string): string => `[data-testid="${testID}"]`;

/** Milliseconds from a press until what it opens has been painted. */
export const timePress = (page: Page, button: string, opened: string): Promise<number> =>
  page.evaluate(
    async ([pressed, awaited]) => {
      const element = document.querySelector<HTMLElement>(pressed);
      const start = performance.now();
      (element?.querySelector<HTMLElement>('[role="button"], input') ?? element)?.click();
      // oxlint-disable-next-line no-await-in-loop
      while (!document.querySelector(awaited)) await new Promise(requestAnimationFrame);
      await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve, 0)));
      return performance.now() - start;
    },
    [toSelector(button), toSelector(opened)] as const,
  );
