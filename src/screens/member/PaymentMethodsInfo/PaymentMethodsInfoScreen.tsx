/*
 * Shows the saved card from the store, if there is one, above a button that leads to the page
 * where cards are managed, and a privacy notice below. It holds no state of its own: when the
 * store's card changes or goes, the block follows on the next render. Pressing the button reports
 * the click and then navigates.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import { useAppSelector } from '@/store/hooks';
import { selectSavedCard } from '@/store/slices/paymentSlice';

import { AccountPrivacyNotice } from '../shared/AccountPrivacyNotice';
import { createPaymentMethodsInfoButtonClickDataEvent } from './paymentMethodsInfoEvents';
import { PaymentMethodsInfoIds } from './PaymentMethodsInfoIds';
import { SavedCardBlock } from './SavedCardBlock';

/** The card that this device saw last. Cards are changed in the wallet's page. */
export function PaymentMethodsInfoScreen() {
  const { t } = useLocale();
  const { navigate } = useNavigation();
  const { dispatchEvent } = useAnalytics();
  const savedCard = useAppSelector(selectSavedCard);
  const buttonText = t('paymentMethodsInfo.managePaymentInformation');
  // The event carries the label as the member saw it, in the chosen language; header and address
  // are left out here and filled in by the event's defaults. The route gets no params, as there is
  // no booking to pay for.
  const managePayment = () => {
    dispatchEvent(createPaymentMethodsInfoButtonClickDataEvent({ buttonText }));
    navigate(Screens.PaymentMethod);
  };
  return (
    <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false} style={styles.screen}>
      {savedCard && <SavedCardBlock lastDigits={savedCard.lastDigits} />}
      <ZANDButton
        label={buttonText}
        onPress={managePayment}
        testID={PaymentMethodsInfoIds.managePaymentButton}
        variant="secondary"
      />
      <AccountPrivacyNotice />
    </ScrollView>
  );
}

const { color, spacing } = theme;

/**
 * Gap and padding stand after the spread, so they win over the same keys in formColumn.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.subtle },
  content: { ...formColumn, gap: spacing.lg, padding: spacing.base },
});
