/*
 * Fetches the partners' deals for one language and user segment and turns them into flat items for
 * the cards and the sheet. The answer goes through expectDeals, listShownDeals picks the deals,
 * toRedeemDeal settles the fallbacks between fields, and nameless items are dropped. All this
 * happens inside the query, so the cache holds finished items and not the raw answer.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';

import { useAuthState } from '@/auth/useAuthState';
import { cardDescriptionToPlainText } from '@/components/richText/plainText';
import { sanitizeRichText } from '@/components/richText/sanitizeHtml';
import { contentService } from '@/content/contentService';
import { resolveOffersDealsDamUri } from '@/content/contentServiceWrapper';
import { type DealsUserSegment, getDealsUserSegment } from '@/content/deals/segments';
import { expectDeals } from '@/content/fetchers/offers';
import { toPlainText } from '@/content/markup/toPlainText';
import type { ContentImage, RichText } from '@/content/types';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

import {
  getButtonUrl,
  listShownDeals,
  normalizePartnerUrl,
  plaintext,
  type ShownDeal,
} from '../../shared/blocks/partnerDeals';

const MINUTE_MS = 60_000;

/** A partner's offer for points. */
export interface RedeemDealItem {
  /**
   * Made from the deal's place in the answer, so hiding a neighbour doesn't change it, but moving
   * the deal does. The list uses it as React key and in test IDs.
   */
  id: string;
  title: string;
  description: string;
  /** The button's text, if editors have given it one. */
  ctaLabel?: string;
  imageSource?: { uri: string };
  /** Empty when the deal has no address of its own. */
  learnMoreUrl: string;
  /** A press opens the partner's sheet instead of a link. */
  overlayRequired: boolean;
  overlayIcon?: string;
  /** Safe HTML, as is the long text. */
  overlayHeadline?: string;
  overlayLongText?: string;
  /**
   * Partner addresses are normalized, and a blank one becomes undefined. Choosing between them
   * with `||` relies on that.
   */
  authPartnerURL?: string;
  unauthPartnerURL?: string;
  partnerId?: string;
  /** The points partner's addresses go before the two above. */
  ledraAuthPartnerURL?: string;
  ledraUnauthPartnerURL?: string;
  /** Fields for the points partner's sign-in: "key=value|key=value" */
  ledraRequestPostParams?: string;
}

/**
 * The order of the arguments is the order of preference: the first image that resolves to an
 * address wins, and those resolving to null are passed over.
 */
const findPicture = (...images: (ContentImage | null | undefined)[]): string | undefined =>
  images.map((image) => resolveOffersDealsDamUri(image?._path)).find((uri) => uri !== null) ?? undefined;

/**
 * Text that is missing, or empty once sanitized, becomes undefined, so the sheet can leave out the
 * whole block with a plain check.
 */
const toSafeHtml = (text?: RichText | null): string | undefined =>
  sanitizeRichText(text?.html?.trim() ?? '') || undefined;

/**
 * `??` picks between two fields by presence, not by content: a headline that is there but blank
 * still keeps shortheadlineText from being tried, and the deal's own title steps in through `||`.
 * In the same way an explicit `overlayRequired: false` stands, whatever isDetailPageRequired says.
 */
function toRedeemDeal({ place, title, content }: ShownDeal): RedeemDealItem {
  const picture = findPicture(content.cardImage, content.shortImage, content.longImage);
  return {
    id: `redeem-deal-${place}`,
    title: plaintext(content.shortheadlinehead ?? content.shortheadlineText) || title,
    description: toPlainText(cardDescriptionToPlainText(content.shortheadlinetext ?? content.shortheadlineCopy)),
    ctaLabel: content.buttonCtaText?.trim() || undefined,
    imageSource: picture === undefined ? undefined : { uri: picture },
    learnMoreUrl: getButtonUrl(content),
    overlayRequired: content.overlayRequired ?? content.isDetailPageRequired ?? false,
    overlayIcon: findPicture(content.overlayIcon, content.shorticonImage),
    overlayHeadline: toSafeHtml(content.overlayHeadline ?? content.longheadlineText),
    overlayLongText: toSafeHtml(content.overlayLongText ?? content.longheadlineCopy),
    authPartnerURL: normalizePartnerUrl(content.authPartnerURL),
    unauthPartnerURL: normalizePartnerUrl(content.unauthPartnerURL),
    partnerId: content.partnerId ?? undefined,
    ledraAuthPartnerURL: normalizePartnerUrl(content.ledraAuthPartnerURL),
    ledraUnauthPartnerURL: normalizePartnerUrl(content.ledraUnauthPartnerURL),
    ledraRequestPostParams: content.ledraRequestPostParams?.trim() || undefined,
  };
}

/** A deal without a name isn't shown. */
export const mapRedeemDealsContent = (answer: unknown): RedeemDealItem[] =>
  listShownDeals(answer)
    .map(toRedeemDeal)
    .filter(({ title }) => title !== '');

/**
 * Language and segment are both in the key, so each pair has its own cache entry. Items are stale
 * after 5 minutes, leave the cache 10 minutes after their last use, and a failed fetch is tried
 * once more.
 */
const getRedeemDealsContentQuery = (language: string, segment: DealsUserSegment) =>
  queryOptions({
    queryKey: [QueryKeys.GET_REDEEM_DEALS_CONTENT, language, segment],
    // The mapper turns an odd answer such as 'down' into an empty list, so whatever should count
    // as a failed fetch has to throw before it runs.
    queryFn: async () =>
      mapRedeemDealsContent(expectDeals(await contentService.getRedeemDealsContent(language, segment))),
    staleTime: 5 * MINUTE_MS,
    gcTime: 10 * MINUTE_MS,
    retry: 1,
  });

/** What partners give for points. Members get other offers than guests. */
export function useGetRedeemDealsContent() {
  const language = useAppSelector(selectLanguage);
  // Worked out on each render, so signing in or out changes the key and brings the other segment's
  // deals.
  const segment = getDealsUserSegment(useAuthState().isAuthenticated);
  // No request goes out until the store has a language.
  return useQuery({ ...getRedeemDealsContentQuery(language, segment), enabled: language !== '' });
}
