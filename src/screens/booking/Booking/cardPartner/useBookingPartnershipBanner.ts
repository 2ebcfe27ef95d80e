/*
 * Gathers the language, the card content, the member's cards, the partner's answer and the cards
 * applied for, and settles on one banner for the booking screen. choosePartnershipBanner turns
 * these facts into a kind, and the kind then picks the matching credit card offer. The debit card
 * travels beside it in a field of its own.
 */
import { useMemberData } from '@/auth/member/useMemberData';
import { getLocaleRoot } from '@/content/localeCodes';
import { useGetCreditCardOfferMappings } from '@/content/offers/useGetCreditCardOfferMappings';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectAppliedCardCpcCodes, selectPreScreenOutcome } from '@/store/slices/barclaysSlice';

import { getCardCode, resolveBarclaysDefaultUsMapping } from './cardMappings';
import { type CardOffer, getCardholderOffer, getPartnerOffer, getUpsellOffer } from './cardOffer';
import { choosePartnershipBanner, type PartnershipBannerKind } from './choosePartnershipBanner';
import { useDebitCardBanner } from './useDebitCardBanner';
import { useFinancialPartnershipsOwnership } from './useFinancialPartnershipsOwnership';

export interface BookingPartnershipBannerState {
  kind: PartnershipBannerKind;
  /** The credit card on offer. */
  offer?: CardOffer;
  /** The guest has applied for it since the app was started. */
  isApplied: boolean;
  /**
   * Filled in whatever the kind is, so look at `kind` before showing it.
   */
  debit: ReturnType<typeof useDebitCardBanner>;
  /** Nothing that decides is still on its way. */
  isReady: boolean;
}

/** Which card the booking screen offers, if any. */
export function useBookingPartnershipBanner(): BookingPartnershipBannerState {
  // Only the language part counts: `en-us` passes, `es-LA` doesn't.
  const isEnglish = getLocaleRoot(useAppSelector(selectLanguage)) === 'en';
  const { data } = useGetCreditCardOfferMappings();
  const { memberProfile } = useMemberData();
  // What stays in `ownership` are the two flags for cards held; they bear the names that the rules
  // expect and are spread in below.
  const { upsell, cardholderCard, isResolved, ...ownership } = useFinancialPartnershipsOwnership();
  const debit = useDebitCardBanner();
  const outcome = useAppSelector(selectPreScreenOutcome);
  const appliedCodes = useAppSelector(selectAppliedCardCpcCodes);

  const kind = choosePartnershipBanner({
    ...ownership,
    isEnglish,
    isResolved,
    isDebitFirst: Boolean(resolveBarclaysDefaultUsMapping(data)?.isDebitCard),
    canShowDebit: debit.shouldShow,
    isRefused: outcome?.qualified === false && outcome.blocksReapply,
    hasUpsell: upsell !== undefined,
    hasPremierCard: memberProfile.isPlenorPremier === true && cardholderCard !== undefined,
  });
  // The kinds `debit` and `hidden` have no entry, which leaves `offer` undefined for them.
  const offers: Partial<Record<PartnershipBannerKind, CardOffer>> = {
    barclays: getPartnerOffer(data, outcome),
    upsell: upsell && getUpsellOffer(upsell),
    premier: cardholderCard && getCardholderOffer(cardholderCard),
  };
  const offer = offers[kind];
  // The premier banner shows a card that the member already holds, so an application doesn't count
  // there.
  const isApplied = kind !== 'premier' && offer !== undefined && appliedCodes.includes(getCardCode(offer.mapping));
  // In other languages the first rule decides alone, so there is no need to wait for the cards.
  return { kind, offer, isApplied, debit, isReady: !isEnglish || isResolved };
}
