import { asRecords, getIn } from '@/content/records';
import type { ScreenCard, ScreenContainer, ScreenCta, ScreenItem } from '@/content/types';

/* The parts of a screen that editors put together, by kind and name. */

export const isCard = (item: ScreenItem): item is ScreenCard => item.type === 'MobileScreenGenericCardModel';
export const isCta = (item: ScreenItem): item is ScreenCta => item.type === 'MobileScreenGenericCtaModel';
export const isContainer = (item: ScreenItem): item is ScreenContainer =>
  item.type === 'MobileScreenGenericContainerModel';

/** The parts of the screen with that name; none when the answer lacks it. */
export function getScreenItems(answer: unknown, screenId: string): ScreenItem[] {
  const screens = asRecords<ScreenContainer>(getIn(answer, 'data', 'mobileScreenGenericContainerList', 'items'));
  return asRecords<ScreenItem>(screens.find(({ id }) => id === screenId)?.items);
}

export const findCard = (items: readonly ScreenItem[], name: string): ScreenCard | null =>
  items.filter(isCard).find(({ id }) => id === name) ?? null;

export const findContainer = (items: readonly ScreenItem[], name: string): ScreenContainer | null =>
  items.filter(isContainer).find(({ id }) => id === name) ?? null;
