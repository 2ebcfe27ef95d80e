import { type Ref, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AboveKeyboard } from '@/components/FormScreen/AboveKeyboard';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import { useHasPainted } from '@/navigation/useHasPainted';
import { BookingIds } from '@/screens/booking/shared/BookingIds';
import { OrderSummaryCard } from '@/screens/booking/shared/orderSummary/OrderSummaryCard';
import { usePrefetchConfirmation } from '@/screens/booking/shared/confirmation/usePrefetchConfirmation';
import { useAppSelector } from '@/store/hooks';
import { selectPaymentMethodDisplay } from '@/store/slices/bookingSlice';

import { BookingHero } from './BookingHero';
import { BookingSection } from './BookingSection';
import { BookNowButton } from './bookNow/BookNowButton';
import { useIsInstantHoldSelected } from './bookNow/useInstantHold';
import { CardOffers } from './CardOffers';
import { CaesarsEnrollment } from './casino/CaesarsEnrollment';
import type { CaesarsRewardsEnrollmentCardHandle } from './casino/useCaesarsEnrollment';
import { BookingConfirmation } from './confirmation/BookingConfirmation';
import { useBookNow } from './confirmation/useBookNow';
import { EnrollmentConsent } from './consents/EnrollmentConsent';
import { MarketingSection } from './consents/MarketingSection';
import { SubscriptionConsents } from './consents/SubscriptionConsents';
import { useBookingAnalytics } from './events/useBookingAnalytics';
import { useBookingPageEvents, useReportScrollDepth } from './events/useBookingPageEvents';
import { flushGuestFields } from './guest/pendingGuestFields';
import { GuestSection } from './GuestSection';
import { PaymentSection } from './PaymentSection';
import { CorviaSummary } from './rewards/CorviaSummary';
import { NonParticipationNotice, RewardsSection } from './rewards/RewardsSection';
import { SpecialRequests } from './SpecialRequests';
import { TermsOfUseAndPrivacy } from './terms/TermsOfUseAndPrivacy';
import { type BookingGuest, useBookingGuest } from './useBookingGuest';
import { useChosenStay } from './useChosenStay';

/** The last page before there is a room: who comes, how they pay, and what they agree to. */
export function BookingScreen() {
  const guest = useBookingGuest();
  const { isSubscribing } = useChosenStay();
  const isInstantHold = useIsInstantHoldSelected();
  const bookNow = useBookNow(isInstantHold);
  const payment = useAppSelector(selectPaymentMethodDisplay);
  const reportScroll = useReportScrollDepth();
  useBookingPageEvents();
  usePrefetchConfirmation();
  const casinoCard = useRef<CaesarsRewardsEnrollmentCardHandle>(null);
  const press = () => {
    flushGuestFields();
    bookNow.bookNow(casinoCard.current?.getSubmissionPayload() ?? undefined);
  };
  return (
    <>
      {!bookNow.isFormOver && (
        <AboveKeyboard style={styles.screen}>
          <ScrollView
            contentContainerStyle={styles.content}
            keyboardShouldPersistTaps="handled"
            onScroll={reportScroll}
            scrollEventThrottle={250}
            testID={BookingIds.scrollContainer}
          >
            <BookingHero />
            <View style={styles.sections}>
              {isInstantHold ? (
                <Hold casinoCard={casinoCard} guest={guest} />
              ) : (
                <Booking casinoCard={casinoCard} guest={guest} />
              )}
            </View>
          </ScrollView>
          <BookNowButton
            {...(payment ?? { paymentMethodType: 'creditCard' })}
            corviaAutoRenewalConsentAccepted={guest.guestInformation?.corviaAutoRenewalConsent}
            corviaAutoRenewalConsentRequired={isSubscribing && !isInstantHold}
            isConfirmationLoading={bookNow.isLoading || bookNow.isLookingUp}
            isFormValid={guest.isFormValid}
            isInstantHold={isInstantHold}
            onPress={press}
            requireCorviaTerms={isSubscribing && !isInstantHold}
          />
        </AboveKeyboard>
      )}
      <BookingConfirmation bookNow={bookNow} />
    </>
  );
}

interface SectionsProps {
  guest: BookingGuest;
  /** Tells on Book Now what the guest entered there. */
  casinoCard: Ref<CaesarsRewardsEnrollmentCardHandle>;
}

function Booking({ guest, casinoCard }: SectionsProps) {
  const { t } = useLocale();
  const { isPointsOnly, isSubscribing } = useChosenStay();
  const { isSignedIn } = guest;
  const hasPainted = useHasPainted();
  return (
    <>
      <View style={styles.group}>
        <Stay />
        <CorviaSummary {...guest} />
        {isSubscribing && <SubscriptionConsents />}
        <RewardsSection {...guest} />
      </View>
      <CaesarsEnrollment ref={casinoCard} />
      <GuestSection guest={guest} />
      {hasPainted && (
        <>
          <CardOffers isSignedIn={isSignedIn} />
          {!isPointsOnly && <PaymentSection />}
          <BookingSection
            testID={BookingIds.specialRequestsLabel}
            title={t('book.roomsAndRates.specialRequests.title')}
          >
            <SpecialRequests key={guest.owner} />
            <EnrollmentConsent isInstantHold={false} isSignedIn={isSignedIn} />
            <Terms guest={guest} />
          </BookingSection>
          <MarketingSection isSignedIn={isSignedIn} />
          <NonParticipationNotice />
        </>
      )}
    </>
  );
}

/** A room that is only held needs no more than a name and a number. */
const Hold = ({ guest, casinoCard }: SectionsProps) => (
  <>
    <View style={styles.group}>
      <Stay />
      <CorviaSummary {...guest} />
      <RewardsSection {...guest} />
    </View>
    <CaesarsEnrollment ref={casinoCard} />
    <GuestSection guest={guest} isInstantHold />
    <View style={styles.terms} testID={BookingIds.instantHoldTermsWrapper}>
      <Terms guest={guest} />
    </View>
    <NonParticipationNotice />
  </>
);

function Stay() {
  const { t } = useLocale();
  const { stay, openRateDetails } = useChosenStay();
  const { dispatchCancellationRateDetailsLinkClick } = useBookingAnalytics();
  const openDetails = () => {
    dispatchCancellationRateDetailsLinkClick(t('book.booking.orderSummaryCard.cancellationRoomRateDetails'));
    openRateDetails();
  };
  return (
    <View style={styles.stay}>
      <OrderSummaryCard.Booking {...stay} onRateDetailsPress={openDetails} />
    </View>
  );
}

function Terms({ guest }: { guest: BookingGuest }) {
  const { t } = useLocale();
  const { openRateDetails } = useChosenStay();
  const { dispatchTermsLinkClick } = useBookingAnalytics();
  return (
    <TermsOfUseAndPrivacy
      onCancellationDetailsPress={() => {
        dispatchTermsLinkClick(t('book.termsOfUseAndPrivacy.cancellationAndRatesLinkText'));
        openRateDetails();
      }}
      onPrivacyLinkPress={() => dispatchTermsLinkClick(t('common.privacyNotice'))}
      onTermsOfUseLinkPress={() => dispatchTermsLinkClick(t('common.termsOfUse'))}
      onToggle={guest.handleTermsOfUseToggle}
      required
      selected={guest.guestInformation?.termsOfUse ?? false}
    />
  );
}

const { color, spacing } = theme;

const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.subtle },
  content: { paddingBottom: spacing.xl },
  sections: { ...formColumn, gap: spacing['2xl'] },
  group: { gap: spacing.base },
  stay: { marginHorizontal: spacing.md, marginTop: -spacing['2xl'] }, // lies over the picture's lower edge
  terms: { paddingHorizontal: spacing.md },
});
