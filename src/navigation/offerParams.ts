import type { HotelBrandContent } from '@/content/types';
import type { ActivityTransaction } from '@/services/member/types';

/** An offer as its own page shows it. Null stands for what its editors left empty. */
export interface OfferDetailContent {
  offerId: string;
  offerType: string;
  heroEyebrow: string | null;
  heroHeadline: string;
  heroEndDateIso: string | null;
  longImagePath: string | null;
  shortImagePath: string | null;
  bodyParagraphs: string[];
  detailsSectionTitle: string | null;
  memberPromptText: string | null;
  joinNowCtaLabel: string | null;
  joinNowCtaUrl: string | null;
  termsTitle: string | null;
  termsBody: string | null;
  memberSteps: { label: string; functionalitymapping: string | null }[] | null;
  registerPromotionCode: string | null;
  registerCampaignId: string | null;
  registerPasscode: string | null;
  registerStepCtaLabel: string | null;
  registerStepCtaPath: string | null;
  registerStepCtaUrl: string | null;
  disableProgressBar: boolean;
}

/** One entry of the member's activity. */
export interface MemberActivityItem {
  title: string;
  subtitle: string;
  /** "yyyy-MM-dd": parameters hold no date objects, which wouldn't survive being kept as text. */
  date: string;
  /** Below 0 when they were spent. */
  points: number;
  transaction: ActivityTransaction;
}

export interface HotelBrand extends HotelBrandContent {
  /** The name of its category within the brand's group. */
  categoryLabel?: string;
}
