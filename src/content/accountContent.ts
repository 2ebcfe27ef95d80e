/*
 * Turns the items of a content screen into the cards, containers and calls to action of the
 * account pages. `mapContentItem` picks the mapper by the item's type. Cards and containers then
 * map their nested calls to action with the same `mapCta` that serves single ones. Most absent
 * values become null on the way, but a missing title, or a card's missing subtitle, throws.
 */
import type { ContentImage, RichText, ScreenCard, ScreenContainer, ScreenCta, ScreenItem } from './types';

interface ModelImage {
  _path?: string | null;
  _dmS7Url?: string | null;
}

/**
 * All the keys must be there, though their values may be null. `toText` fills in the absent ones.
 */
type TextField = Required<RichText>;

export interface GenericCtaModel {
  type: 'GenericCtaModel';
  tags: string[];
  id: string;
  image: ModelImage | null;
  title: TextField;
  subtitle: TextField | null;
  /**
   * `url` and `screen` are passed on as they come, so they can be undefined as well as null.
   */
  url?: string | null;
  screen?: string | null;
}

export interface GenericCardModel {
  type: 'GenericCardModel';
  tags: string[];
  id: string;
  title: TextField;
  subtitle: TextField;
  description: TextField | null;
  image: ModelImage | null;
  iconName?: string | null;
  primaryCta: GenericCtaModel | null;
  secondaryCta: GenericCtaModel | null;
}

export interface GenericContainerModel {
  type: 'GenericContainerModel';
  tags: string[];
  id: string;
  modelAfter: string | null;
  items: GenericCtaModel[];
}

export type AccountContentItem = GenericCardModel | GenericContainerModel | GenericCtaModel;

const toText = (text: RichText | null | undefined): TextField => {
  // One such gap fails the whole item: a container throws if a single call to action in it has no
  // title.
  if (!text) throw new Error('A title or subtitle is missing');
  return { plaintext: text.plaintext ?? null, markdown: text.markdown ?? null, html: text.html ?? null };
};

const toImage = (image?: ContentImage | null): ModelImage | null =>
  image ? { _path: image._path, _dmS7Url: image._dmS7Url } : null;

export const mapCta = (cta: ScreenCta): GenericCtaModel => ({
  type: 'GenericCtaModel',
  tags: cta.tags,
  id: cta.id,
  image: toImage(cta.image),
  title: toText(cta.title),
  subtitle: cta.subtitle ? toText(cta.subtitle) : null,
  url: cta.url,
  screen: cta.screen,
});

/**
 * A description keeps its markdown and HTML, but its plaintext is set to null after the spread,
 * whatever came in.
 */
const mapCard = (card: ScreenCard): GenericCardModel => ({
  type: 'GenericCardModel',
  tags: card.tags,
  id: card.id,
  title: toText(card.title),
  subtitle: toText(card.subtitle),
  description: card.description ? { ...toText(card.description), plaintext: null } : null,
  image: toImage(card.image),
  iconName: card.iconName,
  primaryCta: card.primaryCta ? mapCta(card.primaryCta) : null,
  secondaryCta: card.secondaryCta ? mapCta(card.secondaryCta) : null,
});

/**
 * Only calls to action survive: a container of one card and two of them ends up with two items.
 */
const mapContainer = (container: ScreenContainer): GenericContainerModel => ({
  type: 'GenericContainerModel',
  tags: container.tags,
  id: container.id,
  modelAfter: container.modelAfter ?? null,
  items: container.items.filter((item) => item.type === 'MobileScreenGenericCtaModel').map(mapCta),
});

/** Nothing for a kind of content that this version of the app doesn't know. */
export const mapContentItem = (item: ScreenItem): AccountContentItem | undefined => {
  switch (item.type) {
    case 'MobileScreenGenericCardModel':
      return mapCard(item);
    case 'MobileScreenGenericContainerModel':
      return mapContainer(item);
    case 'MobileScreenGenericCtaModel':
      return mapCta(item);
    default:
      // Callers have to drop the undefined entries themselves.
      return undefined;
  }
};
