import type { ViewToken } from '@shopify/flash-list';

import type { SearchResultProperty } from '@/booking/search/types';

import type { SearchResultsBanner } from '../banners/searchAlertContent';
import type { UnauthBannerContent } from '../banners/ZRCorviaBannerUnauth';

export type ResultsListRow =
  | { kind: 'card'; key: string; data: SearchResultProperty }
  | { kind: 'banner'; key: string; content: UnauthBannerContent };

/** Directly after the first card. */
const BANNER_INDEX = 1;

const getBaseKey = ({ hotelId, hotelCode, brand, brandTier }: SearchResultProperty): string =>
  [hotelId, hotelCode, brand, brandTier].filter(Boolean).join('-') || 'property';

/** The search may name a hotel twice: the second gets a key of its own. */
function buildCardRows(properties: readonly SearchResultProperty[]): ResultsListRow[] {
  const counts = new Map<string, number>();
  return properties.map((data) => {
    const key = getBaseKey(data);
    const earlier = counts.get(key) ?? 0;
    counts.set(key, earlier + 1);
    return { kind: 'card', key: `${key}#${earlier}`, data };
  });
}

export function buildRows(properties: readonly SearchResultProperty[], banner?: SearchResultsBanner): ResultsListRow[] {
  const rows = buildCardRows(properties);
  if (!banner?.image || rows.length === 0) return rows;
  const { image, title, description, ctaLabel, ctaUrl } = banner;
  const content = { image, title, body: description, ctaLabel, ctaUrl };
  return rows.toSpliced(BANNER_INDEX, 0, { kind: 'banner', key: 'zr-corvia-banner', content });
}

/** The places of the visible cards among the hotels: the banner is none of them. */
export function getVisibleIndices(visible: readonly ViewToken<ResultsListRow>[], hasBanner: boolean): number[] {
  return visible
    .filter(({ item }) => item.kind === 'card')
    .map(({ index }) => index ?? 0)
    .map((index) => (hasBanner && index > BANNER_INDEX ? index - 1 : index));
}
