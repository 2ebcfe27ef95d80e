/*
 * Groups the two consents of the subscription, terms and automatic renewal, and connects them to
 * the store. They are kept in different places, the terms in a field with its own action and the
 * renewal in the guest information, and neither box changes the other.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  selectCorviaTermsAccepted,
  selectGuestInformation,
  setCorviaTermsAccepted,
  updateGuestInformation,
} from '@/store/slices/bookingSlice';

import { CorviaAutoRenewalConsentCheckbox } from './CorviaAutoRenewalConsentCheckbox';
import { CorviaTermsCheckbox } from './CorviaTermsCheckbox';

/** What a member agrees to who subscribes with the rate. For the screen to show where the booking needs it. */
export function SubscriptionConsents() {
  const dispatch = useAppDispatch();
  const hasAcceptedTerms = useAppSelector(selectCorviaTermsAccepted);
  // An undefined consent, or no guest information at all, counts as not given.
  const hasAcceptedRenewal = useAppSelector(selectGuestInformation)?.corviaAutoRenewalConsent === true;
  // The terms box reports its new value, while the renewal box reports only the press, so its
  // value is flipped here from the one read in this render.
  return (
    <View style={styles.consents}>
      <CorviaTermsCheckbox
        checked={hasAcceptedTerms}
        onToggle={(isAccepted) => dispatch(setCorviaTermsAccepted(isAccepted))}
      />
      <CorviaAutoRenewalConsentCheckbox
        onToggle={() => dispatch(updateGuestInformation({ corviaAutoRenewalConsent: !hasAcceptedRenewal }))}
        selected={hasAcceptedRenewal}
      />
    </View>
  );
}

const styles = StyleSheet.create({ consents: { gap: theme.spacing.base, paddingHorizontal: theme.spacing.md } });
