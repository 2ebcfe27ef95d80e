/*
 * Turns the mixed items of an editors' block into flat records with an id, texts, a link and a
 * picture address. Cards and bare links are kept, other kinds dropped. What an item lacks stays
 * undefined, so that the caller can fill it in from the app's own cards.
 */
import { parseHtmlWithLinks } from '@/components/richText/parseHtmlWithLinks';
import { asRecords } from '@/content/records';
import type { ContentImage, ScreenContainer, ScreenItem } from '@/content/types';

import { isCard, isCta } from '../../shared/blocks/screenItems';

/**
 * The id is the app's name where the content id is known, as "hotel" for "hotelVacationClubStays",
 * and otherwise the editors' id unchanged.
 */
export interface AboutZRCarouselItem {
  id: string;
  title?: string;
  description?: string;
  linkLabel?: string;
  url?: string;
  imageUrl?: string;
}

export function resolveAboutZRImageUrl(image: ContentImage | null | undefined, imageBaseUrl: string) {
  // Empty strings count as missing here, because of ||. The path is joined to the base as it is,
  // with no slash added.
  const path = image?._dynamicUrl || image?._path;
  return image?._dmS7Url || (path ? imageBaseUrl + path : undefined);
}

/** A link may stand in a card's text instead of its own field. */
function readDescription(html?: string | null) {
  const runs = parseHtmlWithLinks(html ?? '');
  // Link runs are left out of the text: "Earn points." followed by the link "Learn more" gives
  // "Earn points." alone, with the link returned beside it. If there are several links, the first
  // one counts.
  const text = runs.flatMap(({ type, content }) => (type === 'text' ? content.trim() : [])).join(' ');
  return { text, link: runs.find((run) => run.type === 'link') };
}

/** The cards and links of a block, under the names that the app has for them. */
export const extractAboutZRCarouselItems = (
  block: ScreenContainer | null,
  cardIds: ReadonlyMap<string, string>,
  imageBaseUrl: string,
): AboutZRCarouselItem[] =>
  asRecords<ScreenItem>(block?.items).flatMap((item) => {
    if (!isCard(item) && !isCta(item)) return [];
    const card = isCard(item) ? item : undefined;
    const { text, link } = readDescription(card?.description?.html);
    // A bare link is its own link, whereas a card holds one in a field. The address found here
    // goes before one in the text.
    const ownLink = isCta(item) ? item : item.primaryCta;
    // Label and address fall back separately. A bare link gets no label here, as its text is
    // already the title.
    return {
      id: cardIds.get(item.id) ?? item.id,
      title: item.title?.plaintext ?? undefined,
      description: text || undefined,
      linkLabel: card?.primaryCta?.title?.plaintext ?? link?.content,
      url: ownLink?.url ?? link?.url,
      imageUrl: resolveAboutZRImageUrl(item.image, imageBaseUrl),
    };
  });
