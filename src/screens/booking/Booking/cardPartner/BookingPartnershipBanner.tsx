/*
 * Turns the banner state worked out by the parent into one drawn banner and reports on it. The
 * kind picks between the debit card and the partner's credit card, and for the latter also what a
 * press does. An upsell goes straight to the application, while the other credit card kinds open
 * the offer first.
 */
import { PartnershipBannerVariants } from '@/analytics/events/cardOfferEvents';

import { BarclaysCreditCardBanner } from './BarclaysCreditCardBanner';
import { DebitCardBanner } from './DebitCardBanner';
import { useBannerReports } from './useBannerReports';
import type { PartnershipBannerKind } from './choosePartnershipBanner';
import type { BookingPartnershipBannerState } from './useBookingPartnershipBanner';

interface BookingPartnershipBannerProps {
  banner: BookingPartnershipBannerState;
  isAuthenticated: boolean;
  onOpenBarclaysOffer: () => void;
  onApplyUpsell: () => void;
  onBarclaysCcImpressionResolved: (isCreditCard: boolean) => void;
}

/** The partner's approval is for the card that everybody is offered. */
const variants: Partial<Record<PartnershipBannerKind, keyof typeof PartnershipBannerVariants>> = {
  upsell: PartnershipBannerVariants.UPSELL,
  premier: PartnershipBannerVariants.BAU,
};

/** One payment card between the guest and the payment, or none. */
export function BookingPartnershipBanner({ banner, isAuthenticated, ...props }: BookingPartnershipBannerProps) {
  const { kind, offer, isApplied, debit } = banner;
  const { onOpenBarclaysOffer, onApplyUpsell, onBarclaysCcImpressionResolved } = props;
  // Stands above the early returns because hooks must run on each render; the reports therefore
  // get hidden and applied banners as well.
  useBannerReports(banner, { isAuthenticated, onBarclaysCcImpressionResolved });
  if (kind === 'hidden' || isApplied) return null;
  // A debit banner whose content is missing draws nothing, rather than falling through to the
  // credit card.
  if (kind === 'debit') return debit.content && <DebitCardBanner content={debit.content} onPress={debit.handlePress} />;
  // A kind that has no entry in variants passes an undefined state, which lets the credit card
  // banner follow the partner's approval.
  return (
    <BarclaysCreditCardBanner
      card={offer?.mapping}
      onPress={kind === 'upsell' ? onApplyUpsell : onOpenBarclaysOffer}
      state={variants[kind]}
    />
  );
}
