import type { UnknownRecord } from '@/content/records';

/** One offer of the experience platform. Some kinds carry more fields, which their screens know. */
export interface BaseOffer {
  title?: string;
  altText?: string;
  eyebrow?: string;
  /** Wins over the title. */
  text?: string;
  linkUrl?: string;
  ctaLabel?: string;
  ctaUrl?: string;
  linkLabel?: string;
  position?: string;
  memberMessage?: string;
  /** The key of an icon. */
  memberMessageIcon?: string;
}

/** What the platform holds for one surface. */
export interface AJOData<Offer extends BaseOffer = BaseOffer> {
  /** As its author wrote it. */
  raw?: UnknownRecord;
  offer?: Offer | Offer[] | null;
}

/** The platform sends one offer or a list of them. */
export const getOffers = <Offer extends BaseOffer>(data?: AJOData<Offer> | null): Offer[] =>
  [data?.offer ?? []].flat() as Offer[];

/** The first one counts where only one has room. */
export const getOffer = <Offer extends BaseOffer>(data?: AJOData<Offer> | null): Offer | undefined =>
  getOffers(data)[0];

export const getOfferTitle = (offer?: BaseOffer | null): string => offer?.text || offer?.title || '';
