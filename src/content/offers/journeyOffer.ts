/** One offer of the experience platform. */
export interface BaseOffer {
  title?: string;
  altText?: string;
  eyebrow?: string;
  text?: string;
  linkUrl?: string;
  ctaLabel?: string;
  ctaUrl?: string;
  linkLabel?: string;
  position?: string;
  memberMessage?: string;
  memberMessageIcon?: string;
}

export interface JourneyOfferData {
  offer?: BaseOffer | BaseOffer[] | null;
}

/** The platform sends one offer or a list of them: the first counts. */
export const getOffer = (data?: JourneyOfferData | null): BaseOffer | undefined =>
  (Array.isArray(data?.offer) ? data.offer[0] : data?.offer) ?? undefined;

export const getOfferTitle = (offer?: BaseOffer): string => offer?.text || offer?.title || '';
