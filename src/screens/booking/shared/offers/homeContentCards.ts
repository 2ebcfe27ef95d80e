/*
 * Turns the home page content into offer cards and serves them to components through a hook. The
 * hook builds its query from the app's language; the selector walks the containers, keeps the CTA
 * entries, maps each to a card and drops those that can't be shown. The cards form one flat list
 * in page order. Texts are trimmed on the way, so a blank field counts as missing.
 */
import { useQuery } from '@tanstack/react-query';

import { resolveOffersDealsDamUri } from '@/content/contentServiceWrapper';
import { homeScreenQueryOptions } from '@/content/homeScreenQueryOptions';
import { asRecords, getIn } from '@/content/records';
import type { ContentImage, MobileScreenContent, ScreenContainer, ScreenCta } from '@/content/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

export type ContentCardLinkTarget = { type: 'external'; url: string } | { type: 'internal'; screen: string };

/** An offer with all that it takes to be shown. */
export interface HomeContentCard {
  /** Unique within its container only. */
  id: string;
  imageUrl: string;
  primaryCopy: string;
  secondaryCopy: string;
  linkTarget: ContentCardLinkTarget;
}

const trim = (text?: string | null): string => text?.trim() ?? '';

/**
 * `||` passes over empty strings as well as missing ones, so the path is resolved only when
 * neither of the other two addresses is there.
 */
const getImageUrl = (image?: ContentImage | null) =>
  image?._dmS7Url || image?._dynamicUrl || resolveOffersDealsDamUri(image?._path);

function getLinkTarget({ url, screen }: ScreenCta): ContentCardLinkTarget | undefined {
  const [address, screenName] = [trim(url), trim(screen)];
  if (/^https?:\/\//.test(address)) return { type: 'external', url: address };
  return screenName ? { type: 'internal', screen: screenName } : undefined;
}

/** Nothing for an entry without a picture, a title or a way on. */
export function mapCtaToHomeContentCard(cta: ScreenCta, index: number): HomeContentCard | undefined {
  const imageUrl = getImageUrl(cta.image);
  const primaryCopy = trim(cta.title?.plaintext);
  const linkTarget = getLinkTarget(cta);
  if (!imageUrl || !primaryCopy || !linkTarget) return undefined;
  // The index counts the CTA entries of one container, dropped ones included: if the first has no
  // picture, a nameless second is still 'content-card-1'.
  const id = trim(cta.id) || `content-card-${index}`;
  return { id, imageUrl, primaryCopy, secondaryCopy: trim(cta.subtitle?.plaintext), linkTarget };
}

const isCta = (item: { type?: string }): item is ScreenCta => item.type === 'MobileScreenGenericCtaModel';

/** The offers that stand on the home page itself, not those inside its sections. */
export const selectHomeContentCards = (content?: MobileScreenContent): HomeContentCard[] =>
  asRecords<ScreenContainer>(getIn(content, 'data', 'mobileScreenGenericContainerList', 'items')).flatMap(({ items }) =>
    asRecords<ScreenCta>(items)
      .filter(isCta)
      .flatMap((cta, index) => mapCtaToHomeContentCard(cta, index) ?? []),
  );

/**
 * One array for all renders, so that the result keeps its identity while there is no data.
 */
const noCards: HomeContentCard[] = [];

export function useGetHomeContentCards(): HomeContentCard[] {
  const query = homeScreenQueryOptions(useAppSelector(selectLanguage));
  // `select` is a function defined outside the hook, so React Query need not run it again on a
  // render with unchanged data.
  return useQuery({ ...query, select: selectHomeContentCards }).data ?? noCards;
}
