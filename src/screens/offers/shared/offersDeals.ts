import { cardDescriptionToPlainText } from '@/components/richText/plainText';
import { getTime } from '@/content/dates/parseDate';
import { toParagraphs } from '@/content/markup/toPlainText';
import { asRecords, asText, getIn } from '@/content/records';
import type { Deal, DealsContent, DealStep, RichText } from '@/content/types';
import type { OfferDetailContent } from '@/navigation/offerParams';

/** Written exactly so: anything else hides a deal. */
export const DEALS_SHOW_VISIBLE = 'yes';

export const DEAL_TYPE_SPECIAL = 'special-offer';
export const DEAL_TYPE_BRAND = 'brand-offer';
export const DEAL_TYPE_HERO_CAROUSEL = 'hero-carousel-offer';

const DAY_MS = 86_400_000;

/** An offer's card in a list. */
export interface OffersDealsItem {
  offerId: string;
  offerType: string;
  title: string;
  description: string;
  shortImagePath: string | null;
  /** A small picture of what the offer multiplies or adds. */
  multiplierIconPath: string | null;
  disableProgressBar: boolean;
  /** Missing for an offer without an end. */
  daysLeft?: number;
  detailContent: OfferDetailContent;
}

const clean = (text: unknown): string | null => asText(text)?.trim() || null;
/** The platform sends some texts in words, others only in HTML. */
const readWords = (text?: RichText | null): string | null => clean(cardDescriptionToPlainText(text));

const readParagraphs = (text?: RichText | null): string[] =>
  clean(text?.plaintext)?.split(/\n{2,}/) ?? toParagraphs(text?.html ?? '');

/** A deal that guests may see, with the id by which its card and its page are known. */
export interface VisibleDeal {
  deal: Deal;
  /** In the answer, such as "0-2". Hidden deals count too, so that it stays the same when one is shown or hidden. */
  place: string;
  offerId: string;
  offerType: string;
}

/** In the editors' order. */
export const listVisibleDeals = (content: unknown): VisibleDeal[] =>
  asRecords<{ deals?: unknown }>(getIn(content, 'data', 'orderdealList', 'items')).flatMap(({ deals }, group) =>
    asRecords<Deal>(deals).flatMap((deal, index) => {
      if (deal.dealsShow !== DEALS_SHOW_VISIBLE) return [];
      const offerType = clean(deal.dealstype) ?? 'offer';
      const place = `${group}-${index}`;
      return { deal, place, offerType, offerId: `deal-${place}-${offerType}` };
    }),
  );

function listMemberSteps(steps: readonly DealStep[]): OfferDetailContent['memberSteps'] {
  const named = steps.flatMap(({ multisteplabel, functionalitymapping }) => {
    const label = clean(multisteplabel);
    return label ? { label, functionalitymapping: clean(functionalitymapping) } : [];
  });
  return named.length > 0 ? named : null;
}

interface OfferBase {
  offerId: string;
  offerType: string;
  /** Stands in for a missing headline. */
  listCardTitle: string;
  disableProgressBar?: boolean | null;
}

/** What an offer's own page shows of a deal. */
export function buildOfferDetailContentParams({ dealstype, dealPath }: Deal, base: OfferBase): OfferDetailContent {
  const content = dealPath ?? {};
  const steps = asRecords<DealStep>(content.memberstep);
  const registerStep = steps.find(
    ({ functionalitymapping }) => clean(functionalitymapping)?.toLowerCase() === 'register',
  );
  return {
    offerId: base.offerId,
    offerType: base.offerType,
    heroEyebrow: clean(content.landingPageEyebrow),
    heroHeadline: readWords(content.longheadlineText) ?? base.listCardTitle,
    heroEndDateIso: clean(content.endDate),
    longImagePath: clean(content.longImage?._path),
    shortImagePath: clean(content.shortImage?._path),
    bodyParagraphs: readParagraphs(content.longheadlineCopy).flatMap((paragraph) => clean(paragraph) ?? []),
    detailsSectionTitle: null,
    memberPromptText: dealstype === DEAL_TYPE_SPECIAL ? readWords(content.longheadlineSubhead) : null,
    joinNowCtaLabel: clean(content.buttonCtaText),
    joinNowCtaUrl: clean(content.buttonCtaUrl),
    termsTitle: readWords(content.termsandconditions?.name),
    termsBody: readWords(content.termsandconditions?.description),
    memberSteps: listMemberSteps(steps),
    registerPromotionCode: clean(content.kestropromocode),
    registerCampaignId: clean(content.campaignid),
    registerPasscode: clean(content.passcode),
    registerStepCtaLabel: clean(registerStep?.buttonCtaText),
    registerStepCtaPath: clean(registerStep?.buttonCtaPath),
    registerStepCtaUrl: clean(registerStep?.buttonCtaUrl),
    disableProgressBar: Boolean(base.disableProgressBar),
  };
}

/** The platform writes offsets without their colon, which not every phone's own parser reads. */
const readMoment = (text: string): number => Date.parse(text) || getTime(text);

function countDaysLeft(endDate?: string | null): number | undefined {
  const days = Math.ceil((readMoment(endDate ?? '') - Date.now()) / DAY_MS);
  return days > 0 ? days : undefined;
}

function toCard({ deal, offerId, offerType }: VisibleDeal): OffersDealsItem | undefined {
  const content = deal.dealPath ?? {};
  const title = readWords(content.shortheadlineText) ?? clean(deal.title);
  if (!title) return undefined;
  const disableProgressBar = Boolean(content.disableProgressBar);
  return {
    offerId,
    offerType,
    title,
    description: readWords(content.shortheadlineCopy) ?? '',
    shortImagePath: clean(content.shortImage?._path),
    multiplierIconPath: clean(content.shorticonImage?._path) ?? clean(content.dealcarousel2icon?._path),
    disableProgressBar,
    daysLeft: countDaysLeft(content.endDate),
    detailContent: buildOfferDetailContentParams(deal, {
      offerId,
      offerType,
      listCardTitle: title,
      disableProgressBar,
    }),
  };
}

/** The cards of each list. A deal of another type, or with blanks around its type, is in none. */
export function mapOffersDealsContent(content: DealsContent | undefined) {
  const deals = listVisibleDeals(content);
  const listCards = (type: string): OffersDealsItem[] =>
    deals.filter(({ deal }) => deal.dealstype === type).flatMap((deal) => toCard(deal) ?? []);
  return {
    specialOffers: listCards(DEAL_TYPE_SPECIAL),
    brandOffers: listCards(DEAL_TYPE_BRAND),
    heroCarouselOffers: listCards(DEAL_TYPE_HERO_CAROUSEL),
  };
}
