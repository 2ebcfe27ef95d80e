/*
 * Fetches the content platform's document about a hotel and reshapes it into carousel pictures,
 * ranked badges and an intro with its gaps filled. `fetchPropertyServlet` drives the other
 * functions, which work on the document without changing it, and returns the document itself
 * beside what it derived. Badge pictures start loading into the image cache on the way, without
 * holding up the result.
 */
import { AssetType } from '@/content/constants';
import { getGenericPropertyServlet, type PropertyServletParams } from '@/content/fetchers/properties';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import type { BadgeImage, CarouselImage, PropertyImage } from '@/content/images/types';
import { prefetchImages } from '@/platform/imageCache/imageCache';
import { chooseContent } from '@/services/chooseContent';

import {
  getImageAddress,
  getWebServiceAddress,
  type ImageDevice,
  transformSearchImagesToCarouselItems,
} from '../images/carouselImages';

interface ServletBadge {
  title?: string | null;
  priority?: number | null;
  imageVariationUrl?: string | null;
  image?: PropertyImage | null;
}

/**
 * Only title and image are described; any other field is unknown and must be checked before use.
 */
interface ServletSection {
  title?: string | null;
  image?: PropertyImage | null;
  [field: string]: unknown;
}

interface CalloutCards {
  calloutCards?: { headlineText?: string | null; descriptionText?: string | null }[] | null;
}

export interface PropertyIntro {
  title?: string | null;
  subtitle?: string | null;
  description?: string | null;
}

/** What the content platform knows of a hotel. Editors may leave anything out. */
export interface PropertyServletDocument {
  propertyId?: string;
  brandId?: string;
  template?: string;
  images?: PropertyImage[] | null;
  badges?: ServletBadge[] | null;
  headlineBadges?: { title?: string | null; priority?: number | null }[] | null;
  intro?: PropertyIntro | null;
  /** Some documents hold callout cards in their place. */
  sections?: ServletSection[] | CalloutCards | null;
  hotelPropertyCards?: CalloutCards | null;
  brand?: Partial<Record<'code' | 'title' | 'link' | 'whiteLogo' | 'colorLogo' | 'shortLogo', string>> | null;
  notifications?: unknown[] | null;
  labels?: unknown;
}

export interface PropertyServletData {
  images: CarouselImage[];
  badgeImages: BadgeImage[];
  /**
   * Missing texts are empty strings here, whereas `fullPropertyData.intro` keeps its nulls and
   * gaps. Null means that the document has no intro at all.
   */
  propertyIntro: Required<{ [K in keyof PropertyIntro]: string }> | null;
  fullPropertyData: PropertyServletDocument;
  /**
   * True exactly when `calloutCardImages` has entries.
   */
  hasCalloutCardImages: boolean;
  calloutCardImages: CarouselImage[];
}

export const transformToCarouselImages = ({ images }: PropertyServletDocument, device?: ImageDevice): CarouselImage[] =>
  transformSearchImagesToCarouselItems(images, device);

/** The pictures of the hotel's sections, such as its restaurants. */
export function transformSectionsToCarouselImages(
  { sections }: PropertyServletDocument,
  device?: ImageDevice,
): CarouselImage[] {
  // Callout cards arrive as an object instead of an array and yield no pictures.
  const items = (Array.isArray(sections) ? sections : []).flatMap(({ title, image }) => {
    // A section without a usable address is dropped here, before positions are given out.
    const address = image?.src ? getImageAddress(image, device) : undefined;
    return address ? [{ address, title: title || '', altText: image?.altText || title || '' }] : [];
  });
  // Numbered after the dropping, so there are no gaps: of three sections whose second has no
  // picture, the others get "1" and "2".
  return items.map(({ address, title, altText }, index) => ({
    asset: { _dmS7Url: address, type: AssetType.IMAGE, path: address },
    altText,
    title,
    position: String(index + 1),
    videoKeyFrameImage: null,
  }));
}

/**
 * A badge without a priority goes last. Priority 0 is a real rank and goes first, which `||` in
 * place of `??` would turn round.
 */
const getRank = ({ priority }: ServletBadge): number => priority ?? Number.MAX_SAFE_INTEGER;

/** Awards, the most important first. */
export function transformToBadgeImages({ badges }: PropertyServletDocument, address: string): BadgeImage[] {
  // Sorting works in place, so a copy is sorted; otherwise the badges inside `fullPropertyData`
  // would change their order too. Equal ranks keep the order of the document.
  return [...(badges ?? [])]
    .sort((a, b) => getRank(a) - getRank(b))
    .map(({ title, imageVariationUrl, image }) => {
      // An empty string counts as missing too, so the choice moves on from the badge's own
      // variation to the image's first variation and then to its source.
      const path = imageVariationUrl || image?.variations?.[0]?.url || image?.src;
      return { url: resolveAssetUrl(path, address) ?? '', title: title || '', altText: title || '' };
    });
}

const toIntro = ({ title, subtitle, description }: PropertyIntro) => ({
  title: title ?? '',
  subtitle: subtitle ?? '',
  description: description ?? '',
});

export async function fetchPropertyServlet(
  params: PropertyServletParams,
  signal?: AbortSignal,
): Promise<PropertyServletData> {
  // One base address serves both the request and the badge paths, so the two can't drift apart.
  const baseURL = getWebServiceAddress();
  const document = await chooseContent<PropertyServletDocument>(
    'mockPropertyImages',
    (canned) => canned.getPropertyDetails(),
    () => getGenericPropertyServlet(params, { baseURL, signal }),
  );
  const badgeImages = transformToBadgeImages(document, baseURL);
  // Badges without an address stay in `badgeImages` with an empty `url`; only the prefetch leaves
  // them out.
  const addresses = badgeImages.map(({ url }) => url).filter(Boolean);
  // Not awaited, so slow pictures don't delay the document. The catch keeps a failed prefetch from
  // surfacing as an unhandled rejection.
  if (addresses.length > 0) prefetchImages(addresses).catch(() => undefined); // else they load when they are shown
  const calloutCardImages = transformSectionsToCarouselImages(document);
  return {
    images: transformToCarouselImages(document),
    badgeImages,
    propertyIntro: document.intro ? toIntro(document.intro) : null,
    fullPropertyData: document,
    hasCalloutCardImages: calloutCardImages.length > 0,
    calloutCardImages,
  };
}
