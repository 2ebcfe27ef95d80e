/*
 * Turns two kinds of editors' content, partner deals and generic screen cards, into one list shape
 * that the page can draw without knowing the source. Both parsers trim texts and turn blank
 * partner fields into undefined, because getOptionUrl falls back to learnMoreUrl on a missing
 * address but not on an empty string.
 */
import { cardDescriptionToPlainText } from '@/components/richText/plainText';
import { asRecords } from '@/content/records';
import type { ScreenContainer, ScreenItem } from '@/content/types';

import { getButtonUrl, listShownDeals, normalizePartnerUrl, plaintext } from '../../shared/blocks/partnerDeals';
import { isCard } from '../../shared/blocks/screenItems';

/** One way to earn points besides stays. */
export interface EarnOption {
  /**
   * Serves as the list key and as part of the test id, so it has to be unique within the list.
   */
  id: string;
  title: string;
  description: string;
  /** On the web service host. */
  imageDynamicPath?: string;
  /** Opens for whom the partner has no address of their own. */
  learnMoreUrl: string;
  authPartnerURL?: string;
  unauthPartnerURL?: string;
  /** Signs the member in at the partner. */
  partnerId?: string;
  /**
   * When empty or missing, the card shows its own translated label.
   */
  buttonCtaText?: string;
}

/** What opens for a member or for a guest, as editors wrote it. */
export const getOptionUrl = (option: EarnOption, isAuthenticated: boolean): string =>
  (isAuthenticated ? option.authPartnerURL : option.unauthPartnerURL) ?? option.learnMoreUrl;

/**
 * Blank text becomes undefined rather than an empty string, so that a later ?? passes over it.
 */
const trim = (text?: string | null): string | undefined => text?.trim() || undefined;

/**
 * The first headline field that exists wins, even if empty; an empty result gives way to the
 * deal's own title, and a deal with neither is dropped. Pictures are chosen with ||, so an empty
 * path passes on to the next size: a cardImage path of '' with a longImage of /long.jpg gives
 * /long.jpg.
 */
export const parseEarnDealsOptions = (answer: unknown): EarnOption[] =>
  listShownDeals(answer)
    .map(({ place, title, content }) => ({
      id: `earn-deal-${place}`,
      title: plaintext(content.shortheadlinehead ?? content.shortheadlineText) || title,
      description: plaintext(content.shortheadlinetext ?? content.shortheadlineCopy),
      imageDynamicPath: content.cardImage?._path || content.shortImage?._path || content.longImage?._path || undefined,
      learnMoreUrl: getButtonUrl(content),
      authPartnerURL: normalizePartnerUrl(content.authPartnerURL),
      unauthPartnerURL: normalizePartnerUrl(content.unauthPartnerURL),
      partnerId: trim(content.partnerId),
      buttonCtaText: content.buttonCtaText ?? '',
    }))
    .filter(({ title }) => title !== '');

/**
 * Filtering comes before numbering, so place counts cards alone. Unlike deals, cards without a
 * title are kept, with an empty one.
 */
export const parseMoreWaysEarnOptions = (container: ScreenContainer | null): EarnOption[] =>
  asRecords<ScreenItem>(container?.items)
    .filter(isCard)
    .map((card, place) => ({
      id: card.id || `moreWays-${place}`,
      title: card.title?.plaintext ?? '',
      description: cardDescriptionToPlainText(card.description),
      imageDynamicPath: card.image?._dynamicUrl || undefined,
      learnMoreUrl: trim(card.primaryCta?.url) ?? '',
      authPartnerURL: trim(card.authPartnerURL),
      unauthPartnerURL: trim(card.unauthPartnerURL),
      partnerId: trim(card.partnerId),
    }));
