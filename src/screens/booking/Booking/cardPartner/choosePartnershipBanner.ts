export type PartnershipBannerKind = 'barclays' | 'debit' | 'upsell' | 'premier' | 'hidden';

export interface BannerQuestion {
  isEnglish: boolean;
  /** Both the cards on offer and those of the member are known. */
  isResolved: boolean;
  /** The member has a credit card of the partner; guests count as members without one. */
  hasBarclaysCC: boolean;
  hasGalileoDebit: boolean;
  /** Who has no card yet is offered the debit card. */
  isDebitFirst: boolean;
  canShowDebit: boolean;
  /** The partner has refused the guest. */
  isRefused: boolean;
  hasUpsell: boolean;
  hasPremierCard: boolean;
}

/** The first line that fits decides. */
const rules: readonly (readonly [fits: (guest: BannerQuestion) => boolean, kind: PartnershipBannerKind])[] = [
  [(guest) => !guest.isEnglish, 'barclays'],
  [(guest) => !guest.isResolved, 'barclays'],
  [(guest) => !guest.hasBarclaysCC && guest.isDebitFirst && guest.canShowDebit, 'debit'],
  [(guest) => !guest.hasBarclaysCC && guest.isDebitFirst, 'hidden'],
  [(guest) => !guest.hasBarclaysCC && guest.isRefused, 'hidden'],
  [(guest) => !guest.hasBarclaysCC, 'barclays'],
  [(guest) => guest.hasGalileoDebit, 'hidden'],
  [(guest) => guest.hasUpsell, 'upsell'],
  [(guest) => guest.canShowDebit, 'debit'],
  [(guest) => guest.hasPremierCard, 'premier'],
];

export const choosePartnershipBanner = (guest: BannerQuestion): PartnershipBannerKind =>
  rules.find(([fits]) => fits(guest))?.[1] ?? 'hidden';
