import { decodeEntities, stripTags } from '@/components/richText/entities';

/** What editors publish above the results of a search, as far as the app reads it. */
export interface SearchAlertContent {
  banners?: {
    type: string;
    headline: string;
    description?: string;
    userState?: string[];
    image?: { src?: string } | null;
    primaryCta?: { text?: string; href?: string } | null;
  }[];
}

export interface SearchResultsBanner {
  title: string;
  description: string;
  type: string;
  userState?: string[];
  image?: string;
  ctaLabel?: string;
  ctaUrl?: string;
}

/** Headlines are often escaped twice, and markup that appears then is removed too. */
export const decodeHtmlEntities = (text: string): string =>
  stripTags(decodeEntities(text.replaceAll('&amp;', '&')))
    .replaceAll(/\s+/g, ' ')
    .trim();

export const mapSearchAlertContentToBanners = ({ banners = [] }: SearchAlertContent): SearchResultsBanner[] =>
  banners.map(({ headline, description = '', type, userState, image, primaryCta }) => ({
    title: decodeHtmlEntities(headline ?? ''),
    description,
    type,
    userState,
    image: image?.src,
    ctaLabel: primaryCta?.text,
    ctaUrl: primaryCta?.href,
  }));
