import { useEffect, useEffectEvent, useRef } from 'react';

import {
  BarclaysAnalyticsOfferTypes,
  createBarclaysCreditCardImpressionEvent,
  PartnershipBannerVariants,
} from '@/analytics/events/cardOfferEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useGetCreditCardOfferMappings } from '@/content/offers/useGetCreditCardOfferMappings';
import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';
import { useAppSelector } from '@/store/hooks';
import { selectPreScreenOutcome } from '@/store/slices/barclaysSlice';

import type { BookingPartnershipBannerState } from './useBookingPartnershipBanner';

type Impression = Parameters<typeof createBarclaysCreditCardImpressionEvent>;

const { creditCard, debitCard } = BarclaysAnalyticsOfferTypes;
const { BAU, PRE_APPROVED, UPSELL, DEBIT } = PartnershipBannerVariants;

/** An offer counts as seen once it is known; a member's once the partner has answered, for it may still become another. */
function useImpression(banner: BookingPartnershipBannerState, isAuthenticated: boolean): Impression | undefined {
  const { kind, offer, isApplied, debit, isReady } = banner;
  const outcome = useAppSelector(selectPreScreenOutcome);
  const { isLoading } = useGetCreditCardOfferMappings();
  if (!isReady || isLoading || isApplied) return undefined;
  if (kind === 'debit') return [debit.offerId ?? null, debitCard, DEBIT];
  if (kind === 'upsell') return [offer?.offerId || null, creditCard, UPSELL];
  if (kind !== 'barclays' || (isAuthenticated && !outcome)) return undefined;
  return [offer?.offerId || null, creditCard, outcome?.qualified ? PRE_APPROVED : BAU];
}

interface BannerReports {
  isAuthenticated: boolean;
  /** Told once, as soon as it is certain, whether a credit card is offered. */
  onBarclaysCcImpressionResolved: (isCreditCard: boolean) => void;
}

/** Tells which card was offered: again whenever the guest comes back to it, and when it changes. */
export function useBannerReports(
  banner: BookingPartnershipBannerState,
  { isAuthenticated, onBarclaysCcImpressionResolved }: BannerReports,
): void {
  const { kind, isReady } = banner;
  const { dispatchEvent } = useAnalytics();
  const isFocused = useSafeIsFocused();
  const impression = JSON.stringify(useImpression(banner, isAuthenticated));
  useEffect(() => {
    if (isFocused && impression) {
      dispatchEvent(createBarclaysCreditCardImpressionEvent(...(JSON.parse(impression) as Impression)));
    }
  }, [dispatchEvent, isFocused, impression]);

  const isReported = useRef(false);
  const reportKind = useEffectEvent(() => {
    if (isReported.current) return;
    isReported.current = true;
    onBarclaysCcImpressionResolved(kind !== 'debit' && kind !== 'hidden');
  });
  useEffect(() => {
    if (isReady) reportKind();
  }, [isReady]);
}
