/*
 * Draws the guest part of the booking page from the state its parent passes in as guest, and hands
 * edits, form validity and sign-in back through that same object. Skeleton, summary and form each
 * hang on a flag of their own, so which of them shows is decided in guest and not here. What
 * happens in the form is passed on to the booking analytics.
 */
import { useLocale } from '@/content/useLocale';
import { BookingIds } from '@/screens/booking/shared/BookingIds';

import { BookingSection } from './BookingSection';
import { SmsConsent } from './consents/SmsConsent';
import { useBookingAnalytics } from './events/useBookingAnalytics';
import { GuestInformationForm } from './guest/GuestInformationForm';
import { GuestInformationFormHold } from './guest/GuestInformationFormHold';
import { GuestInformationSkeleton, GuestInformationSummary } from './guest/GuestInformationSummary';
import type { BookingGuest } from './useBookingGuest';

/** Who books. */
export function GuestSection({ guest, isInstantHold = false }: { guest: BookingGuest; isInstantHold?: boolean }) {
  const { t } = useLocale();
  const { isSignedIn, isProfileComplete, guestInformation } = guest;
  // Both forms take the same props, so either fits below. To React they are different component
  // types: when isInstantHold changes, the old form unmounts and the other starts again from
  // defaultValues.
  const Form = isInstantHold ? GuestInformationFormHold : GuestInformationForm;
  const analytics = useBookingAnalytics();
  const startSignIn = () => {
    guest.signIn();
    analytics.dispatchSignInClick(t('book.roomsAndRates.guestInformation'));
  };
  // Reaches the title while the guest is signed out; afterwards the section gets no action there.
  const signIn = { label: t('common.signIn'), onPress: startSignIn, testID: BookingIds.guestInfoSignInLink };
  return (
    <BookingSection
      testID={BookingIds.guestInfoLabel}
      title={t('book.roomsAndRates.guestInformation')}
      titleAction={isSignedIn ? undefined : signIn}
    >
      {guest.showLoading && <GuestInformationSkeleton />}
      {guest.showSummary && (
        <GuestInformationSummary guestInformation={guestInformation ?? {}} onEdit={guest.handleEditGuestInfo} />
      )}
      {guest.showForm && (
        <Form
          defaultValues={guestInformation}
          focusOnMount={isSignedIn && isProfileComplete}
          onFormField={analytics.dispatchFormFillField}
          onFormStart={analytics.dispatchFormFillStart}
          onValidityChange={guest.setIsGuestFormValid}
          validateRequiredFieldsOnMount={isSignedIn && !isProfileComplete}
        />
      )}
      {!isInstantHold && <SmsConsent isSignedIn={isSignedIn} />}
    </BookingSection>
  );
}
