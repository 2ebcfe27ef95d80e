import { AxeBuilder } from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

/** Whatever keeps somebody from using the page is named with its place. */
export async function expectUsable(page: Page) {
  const { violations } = await new AxeBuilder({ page }).disableRules('region').analyze();
  expect(violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`))).toEqual([]);
}
