/*
 * Joins the banner, the offer sheet and the start of the application, and sends the click events
 * between them. One offer from the banner hook feeds all three, so the sheet shows the card that
 * the banner offers. A press on the banner opens the sheet, whose button starts the application;
 * an upsell skips the sheet.
 */
import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useRef } from 'react';

import { useAppSelector } from '@/store/hooks';
import { selectSelectedRate } from '@/store/slices/bookingSlice';

import { useBookingAnalytics } from '../events/useBookingAnalytics';
import { useStartCardApplication } from './application/useStartCardApplication';
import { BookingPartnershipBanner } from './BookingPartnershipBanner';
import { BarclaysOfferBottomSheet } from './offerSheet/BarclaysOfferBottomSheet';
import { useBookingPartnershipBanner } from './useBookingPartnershipBanner';

/** The card partner's offer for this guest, from the banner to the application. */
export function CardPartnerOffer({ isAuthenticated }: { isAuthenticated: boolean }) {
  const banner = useBookingPartnershipBanner();
  const { offer } = banner;
  // Without a selected rate the sheet gets a total of 0 and no currency.
  const rate = useAppSelector(selectSelectedRate);
  const analytics = useBookingAnalytics();
  const startCardApplication = useStartCardApplication();
  const sheet = useRef<BottomSheetModal>(null);

  // An offer without an id can still be looked at, and the event then carries null. Applying needs
  // the id, which is why the sheet's button is disabled without one.
  const openOffer = () => {
    if (!offer) return;
    analytics.dispatchBarclaysOfferClick(offer.barclaysUrl, offer.offerId || null);
    sheet.current?.present();
  };
  const apply = () => {
    if (!offer?.offerId) return;
    analytics.dispatchBarclaysApplyInstantlyClick(offer.barclaysUrl, offer.offerId);
    // The sheet is told to close before the application starts, so that it doesn't stay open over
    // the booking that waits below.
    sheet.current?.dismiss();
    void startCardApplication(offer);
  };
  // Reports the same click event as opening the offer, not the one for applying from the sheet.
  const applyUpsell = () => {
    if (!offer?.offerId) return;
    analytics.dispatchBarclaysOfferClick(offer.barclaysUrl, offer.offerId);
    void startCardApplication(offer);
  };

  return (
    <>
      <BookingPartnershipBanner
        banner={banner}
        isAuthenticated={isAuthenticated}
        onApplyUpsell={applyUpsell}
        onBarclaysCcImpressionResolved={analytics.dispatchBookingEvent}
        onOpenBarclaysOffer={openOffer}
      />
      <BarclaysOfferBottomSheet
        applyDisabled={!offer?.offerId}
        card={offer?.mapping}
        currencyCode={rate?.currencyCode}
        onApplyPress={apply}
        ref={sheet}
        totalForStay={rate?.totalAmountAfterTax ?? 0}
      />
    </>
  );
}
