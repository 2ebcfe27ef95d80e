import { queryOptions, useQuery } from '@tanstack/react-query';

import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

import { contentService } from './contentService';
import { ABOUT_ZR_SCREEN_ID } from './fetchers/screens';
import { asRecords } from './records';
import type { MobileScreenContent, ScreenItem } from './types';

const HALF_AN_HOUR_MS = 30 * 60_000;

/** What editors write about the programme, block by block. */
export const getAboutZRContentQuery = (language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_ABOUT_ZR_CONTENT, language],
    queryFn: () => contentService.getAboutZRContent(language),
    staleTime: HALF_AN_HOUR_MS,
    gcTime: Number.POSITIVE_INFINITY,
  });

export type AboutZRContent = ReturnType<typeof parseAboutZRContent>;

/** Each block is null when it is missing, or of another kind than it should be. */
export function parseAboutZRContent(rawItems: ScreenItem[]) {
  const find = <Type extends ScreenItem['type']>(type: Type, name: string) => {
    const item = rawItems.find(({ id }) => id === name);
    return item?.type === type ? (item as Extract<ScreenItem, { type: Type }>) : null;
  };
  const findCard = (name: string) => find('MobileScreenGenericCardModel', name);
  const findContainer = (name: string) => find('MobileScreenGenericContainerModel', name);
  return {
    hero: findCard('aboutZRHero'),
    perksCarousel: findContainer('perksCarousel'),
    earnPoints: findContainer('earnPoints'),
    redeemPoints: findContainer('redeemPoints'),
    becomeCorviaCard: findCard('becomeCorviaCard'),
    ourBrandsSection: findContainer('ourBrandsSection'),
    discoverMoreSection: findContainer('discoverMoreSection'),
    claimPerksCard: findCard('claimPerksCard'),
    rawItems,
  };
}

function parseAnswer({ data }: MobileScreenContent): AboutZRContent {
  const screen = data.mobileScreenGenericContainerList.items.find(({ id }) => id === ABOUT_ZR_SCREEN_ID);
  return parseAboutZRContent(asRecords(screen?.items));
}

const noContent = parseAboutZRContent([]);

/** There is always content to read, if only an empty one. */
export function useGetAboutZRContent() {
  const query = getAboutZRContentQuery(useAppSelector(selectLanguage));
  const { data = noContent, isLoading, isFetched } = useQuery({ ...query, select: parseAnswer });
  // After a failure nobody waits again: the next try goes on behind the app's own texts.
  return { data, isLoading: isLoading && !isFetched };
}
