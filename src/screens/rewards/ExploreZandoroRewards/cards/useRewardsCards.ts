/*
 * Builds the cards that a section shows, from the editors' block, the topic's built-in cards and
 * the translations. listItems first settles which cards there are and in what order; the hook then
 * fills the gaps of each, drops those without a picture and attaches the press handler from
 * useOpenCard. Editors' values go first, field by field.
 */
import { useAuthState } from '@/auth/useAuthState';
import type { ZANDImageProps } from '@/components/ZANDImage/ZANDImage';
import type { ScreenContainer } from '@/content/types';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig } from '@/store/slices/appSlice';

import { type AboutZRCarouselItem, extractAboutZRCarouselItems } from './aboutZRItems';
import type { Topic } from './topics';
import { useOpenCard } from './useOpenCard';

/**
 * Missing texts are empty strings rather than undefined, so the components can test them simply.
 */
export interface ExploreRewardsCard {
  id: string;
  imageSource: ZANDImageProps['source'];
  fallbackSource?: number;
  title: string;
  description: string;
  linkLabel: string;
  /** Missing when the card leads nowhere. */
  onLinkPress?: () => void;
}

function listItems(topic: Topic, block: ScreenContainer | null, imageBaseUrl: string): AboutZRCarouselItem[] {
  const cardIds = new Map(topic.cards.map(({ contentId, id }) => [contentId, id]));
  // The editors' closing card is found by its content id, which isn't among the topic's cards and
  // so passes through the map unchanged.
  const items = extractAboutZRCarouselItems(block, cardIds, imageBaseUrl).filter(
    ({ id }) => id !== topic.more?.contentId,
  );
  // Editors' cards replace the whole list: if they send just rental cars for earning, one card
  // shows, not four. If their closing card was all they sent, nothing is left here and the app's
  // four appear.
  if (items.length > 0 && !topic.isFixed) return items;
  // Reached with no items or with a fixed topic. Each built-in card keeps its place, and one that
  // editors didn't write becomes a bare id to be filled in later.
  return topic.cards.map(({ id }) => items.find((item) => item.id === id) ?? { id });
}

/** The editors' cards of a topic, or else the app's own. What one lacks comes from the app's card of the same name. */
export function useRewardsCards(topic: Topic, block: ScreenContainer | null): ExploreRewardsCard[] {
  const { t } = useLocale();
  const { isAuthenticated } = useAuthState();
  const openCard = useOpenCard(topic);
  const { aemEndpoint } = useAppSelector(selectEnvironmentConfig);
  const { hasMemberLinks = false, urlText = 'url' } = topic;
  // Member links take precedence over urlText: earning reads "urlAuthenticated" or
  // "urlUnauthenticated", the discover topic "learnMoreUrl", and the others "url".
  const ownUrlText = hasMemberLinks ? `url${isAuthenticated ? 'Authenticated' : 'Unauthenticated'}` : urlText;

  return listItems(topic, block, aemEndpoint).flatMap(({ id, imageUrl, url: givenUrl, ...given }) => {
    const builtIn = topic.cards.find((card) => card.id === id);
    const imageSource = imageUrl ?? builtIn?.image;
    // Only a card unknown to the app can end here, since built-in ones bring their own image.
    if (imageSource === undefined) return [];
    // An unknown id has no translations, so its gaps become empty strings instead of a lookup with
    // a key that doesn't exist.
    const read = (text: string) => (builtIn ? t(`${topic.texts}.cards.${id}.${text}`) : '');
    // An address from editors wins over the app's, and is then the same for guests and members.
    const url = givenUrl || read(ownUrlText);
    // Without an address there is no handler. That holds for "freeNights" too, although its press
    // opens the booking tab and merely reports the address.
    return {
      id,
      imageSource,
      fallbackSource: builtIn?.image,
      title: given.title || read('title'),
      description: given.description || read('description'),
      linkLabel: given.linkLabel || read('linkLabel'),
      onLinkPress: url ? () => openCard(id, url) : undefined,
    };
  });
}
