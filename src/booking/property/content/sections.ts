/*
 * Picks a section out of a hotel's editorial content and decides where its dining entry leads.
 * Titles gate everything about restaurants: `hasText` feeds `hasDiningContent`, which feeds
 * `getRealDiningElements`, whose result `resolveDiningNavigation` counts. The outcome is a tagged
 * union, so a caller has to check `type` before it can read `restaurant`.
 */
import type {
  PropertyContent,
  PropertyContentElement,
  PropertyContentImage,
  PropertyContentSection,
} from '@/content/fetchers/properties';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import { asRecords } from '@/content/records';

import { getWebServiceAddress } from '../../images/carouselImages';

export type SectionType = 'dining' | 'furnished' | 'meetings-and-events';

export const findSection = (
  content: PropertyContent | undefined,
  type: SectionType,
): PropertyContentSection | undefined =>
  asRecords<PropertyContentSection>(content?.sections).find((section) => section['@type'] === type);

/** The address of a section's or an element's picture on a card; empty when there is none. */
export const getCardPicture = (image: PropertyContentImage | null | undefined): string =>
  resolveAssetUrl(image?.src || image?.mobile, getWebServiceAddress()) ?? '';

/**
 * Trimmed first, so a title of blanks counts as no title.
 */
const hasText = (text: string | null | undefined): boolean => Boolean(text?.trim());

/** Editors leave elements behind that have no name yet. */
export const hasDiningContent = ({ title }: PropertyContentElement): boolean => hasText(title);

export const getRealDiningElements = (
  elements: readonly PropertyContentElement[] | null | undefined,
): PropertyContentElement[] => (elements ?? []).filter(hasDiningContent);

export type DiningNavigationTarget =
  | { type: 'list' }
  | { type: 'single'; restaurant: PropertyContentElement }
  | { type: 'none' };

/** Where "Dining" leads: a list only makes sense for several restaurants. */
export function resolveDiningNavigation(section: PropertyContentSection | undefined): DiningNavigationTarget {
  // Unnamed elements are gone before the count: titles "Grill" and " " leave one restaurant, hence
  // `single` and not `list`.
  const [restaurant, ...others] = getRealDiningElements(section?.elements);
  if (others.length > 0) return { type: 'list' };
  if (restaurant) return { type: 'single', restaurant };
  const intro = section?.intro;
  if (!intro || !hasText(intro.title)) return { type: 'none' };
  const { title, subtitle, description, image, links, hours } = intro;
  // The section's intro stands in as the one restaurant. Empty subtitles and descriptions leave no
  // key behind, while `image`, `links` and `hours` are always set, if only to undefined.
  return {
    type: 'single',
    restaurant: {
      '@type': 'dining-intro',
      title,
      ...(subtitle && { subtitle }),
      ...(description && { description }),
      image,
      links,
      hours,
    },
  };
}
