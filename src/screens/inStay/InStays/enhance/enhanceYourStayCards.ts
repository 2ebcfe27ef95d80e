import type { EpicFlagName } from '@/content/constants';
import { toPlainText } from '@/content/markup/toPlainText';
import { asText, getIn } from '@/content/records';
import type { EnhanceYourStayContent } from '@/content/types';
import type { Translate } from '@/content/useLocale';

/** What the editors' cards are about, by their places. */
export const ENHANCE_YOUR_STAY_SLOTS = [
  { key: 'applebees', flag: 'enhanceYourStayApplebees' },
  { key: 'grubhub', flag: 'enhanceYourStayDiningPartners' },
  { key: 'car-rentals', flag: 'enhanceYourStayTravelPartners' },
  { key: 'tours-activities', flag: 'enhanceYourStayTravelPartners' },
  { key: 'hotel-dining' },
  { key: 'explore-amenities' },
] as const satisfies readonly { key: string; flag?: EpicFlagName }[];

type Slot = (typeof ENHANCE_YOUR_STAY_SLOTS)[number];
export type EnhanceYourStayKey = Slot['key'];
export type EnhanceYourStayFlags = Record<Extract<Slot, { flag: EpicFlagName }>['flag'], boolean>;

export interface EnhanceYourStayCard {
  key: EnhanceYourStayKey;
  title: string;
  description: string;
  imageUri: string | null;
  /** Of the whole card. */
  tapThroughLink: string | null;
  ctaLabel: string | null;
  ctaLink: string | null;
}

const readText = (card: unknown, name: string): string => asText(getIn(card, name))?.trim() ?? '';

/** The app's own words stand in for those that the editors left out. */
function makeCard(key: EnhanceYourStayKey, card: unknown, t: Translate): EnhanceYourStayCard {
  const texts = `stays.inStays.enhanceYourStay.cards.${key}`;
  return {
    key,
    title: toPlainText(readText(card, 'title')) || t(`${texts}.title`),
    description: toPlainText(readText(card, 'description')) || t(`${texts}.description`),
    imageUri: readText(card, 'image') || null,
    tapThroughLink: readText(card, 'link') || null,
    ctaLabel: readText(card, 'ctaText') || null,
    ctaLink: readText(card, 'ctaLink') || null,
  };
}

/** Nothing for places that have no card, and for partners that are switched off. */
export function transformEnhanceYourStay(
  content: EnhanceYourStayContent | undefined,
  flags: EnhanceYourStayFlags,
  t: Translate,
): EnhanceYourStayCard[] {
  const cards = getIn(content, 'cards');
  return ENHANCE_YOUR_STAY_SLOTS.flatMap((slot, place) => {
    const card = getIn(cards, String(place));
    const isShown = card && (!('flag' in slot) || flags[slot.flag]);
    return isShown ? makeCard(slot.key, card, t) : [];
  });
}

/** What every hotel may have, for when the editors' cards don't come. */
export const getFallbackCards = (t: Translate): EnhanceYourStayCard[] =>
  (['hotel-dining', 'explore-amenities'] as const).map((key) => makeCard(key, undefined, t));
