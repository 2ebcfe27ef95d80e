import { useQuery } from '@tanstack/react-query';

import { homeScreenQueryOptions } from '@/content/homeScreenQueryOptions';
import { asRecords, getIn } from '@/content/records';
import type { MobileScreenContent, ScreenContainer, ScreenCta, ScreenItem } from '@/content/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

export interface DiscoverMoreCard {
  id: string;
  imageUrl?: string;
  label: string;
  /** Wins over the screen. */
  navigationLink?: string;
  /** As editors name it, such as "OurBrands". */
  screen?: string;
}

const isSection = (item: ScreenItem): item is ScreenContainer =>
  item.type === 'MobileScreenGenericContainerModel' && item.id === 'discover-more-section';

const isCta = (item: ScreenItem): item is ScreenCta => item.type === 'MobileScreenGenericCtaModel';

/** Nothing for an entry without a name or a way on. */
function toCard({ id, image, title, url, screen }: ScreenCta, position: number): DiscoverMoreCard | undefined {
  const label = title?.plaintext;
  if (!label || !(url || screen)) return undefined;
  return {
    id: id || String(position),
    imageUrl: image?._dynamicUrl || image?._dmS7Url || undefined,
    label,
    navigationLink: url || undefined,
    screen: screen || undefined,
  };
}

export function mapToDiscoverMoreCards(content?: MobileScreenContent): DiscoverMoreCard[] {
  const containers = asRecords<ScreenContainer>(getIn(content, 'data', 'mobileScreenGenericContainerList', 'items'));
  const section = containers.flatMap(({ items }) => asRecords<ScreenItem>(items).find(isSection) ?? [])[0];
  return asRecords<ScreenItem>(section?.items)
    .filter(isCta)
    .flatMap((cta, position) => toCard(cta, position) ?? []);
}

const noCards: DiscoverMoreCard[] = [];

export function useGetHomeDiscoverMore(): DiscoverMoreCard[] {
  const query = homeScreenQueryOptions(useAppSelector(selectLanguage));
  return useQuery({ ...query, select: mapToDiscoverMoreCards }).data ?? noCards;
}
