/*
 * Lets the guest choose between a card and a company's account, and shows the fields of the chosen
 * method alone. The values, the wallet's address and the readiness of the button come from
 * usePaymentMethodScreen; this component only lays them out and passes input back. The exported
 * screen keys the form by membership number, so a change of member mounts a new form with fresh
 * component state.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAuthState } from '@/auth/useAuthState';
import { ZANDRadioButton } from '@/components/forms/choice/ZANDRadioButton';
import { ZANDTextInput } from '@/components/forms/textInput/ZANDTextInput';
import { AboveKeyboard } from '@/components/FormScreen/AboveKeyboard';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDDivider } from '@/components/ZANDDivider/ZANDDivider';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { PaymentMethodScreenIds } from './PaymentMethodScreenIds';
import { usePaymentMethodScreen } from './usePaymentMethodScreen';
import { WalletBox } from './WalletBox';

/** Nobody finds, or pays with, what another member has entered. */
export const PaymentMethodScreen = () => <PaymentMethods key={useAuthState().user?.membership_number} />;

/** How to pay: with a card, typed or kept in the wallet's page, or on a company's account. */
function PaymentMethods() {
  const { t } = useLocale();
  // The footer keeps at least the medium spacing below the button: a device with an inset of 0
  // gets that spacing, one with a larger inset gets the inset.
  const { bottom } = useSafeAreaInsets();
  // The type and its setter are taken out because both methods use them; everything else stays
  // grouped under screen.
  const { paymentMethodType, setPaymentMethodType, ...screen } = usePaymentMethodScreen();
  // Persisting handled taps lets a radio button react to the first touch while the keyboard is
  // open, instead of that touch merely closing it. The footer stands outside the scroll view, so
  // the button stays in reach however long the form gets, and inside AboveKeyboard along with the
  // fields.
  return (
    <AboveKeyboard style={styles.screen}>
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <Method
          isSelected={paymentMethodType === 'creditCard'}
          onSelect={() => setPaymentMethodType('creditCard')}
          testID={PaymentMethodScreenIds.creditCardRadio}
          title={t('paymentMethod.creditCardTitle')}
        >
          <WalletBox
            address={screen.walletUrl}
            hasNoWallet={screen.hasNoWallet}
            onMessage={screen.handleWalletMessage}
            onRetry={screen.retryWallet}
            script={screen.pageScript}
          />
        </Method>
        <ZANDDivider />
        <Method
          isSelected={paymentMethodType === 'zandoroDirect'}
          onSelect={() => setPaymentMethodType('zandoroDirect')}
          testID={PaymentMethodScreenIds.zandoroDirectRadio}
          title={t('paymentMethod.zandoroDirectTitle')}
        >
          <ZANDTextInput
            autoCapitalize="characters"
            autoCorrect={false}
            hasOutline={false}
            label={t('paymentMethod.directBillNumberLabel')}
            onChangeText={screen.setDirectBillAccountNumber}
            placeholder={t('paymentMethod.directBillNumberLabel')}
            testID={PaymentMethodScreenIds.directBillAccountNumberInput}
            value={screen.directBillAccountNumber}
            variant="form"
          />
          <ZANDTextInput
            hasOutline={false}
            label={t('paymentMethod.poNumberPlaceholder')}
            onChangeText={screen.setPoNumber}
            placeholder={t('paymentMethod.poNumberPlaceholder')}
            testID={PaymentMethodScreenIds.poNumberInput}
            value={screen.poNumber}
            variant="form"
          />
        </Method>
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: Math.max(bottom, theme.spacing.md) }]}>
        <ZANDButton
          disabled={!screen.isReady}
          label={t('paymentMethod.update')}
          onPress={screen.handleContinue}
          style={styles.update}
        />
      </View>
    </AboveKeyboard>
  );
}

/**
 * What one payment method needs. The selection is owned by the parent, which compares the current
 * type with each method's own, so no two methods can be selected at once.
 */
interface MethodProps {
  /**
   * Serves as the visible heading and as the radio button's accessible name, by which the tests
   * find it.
   */
  title: string;
  isSelected: boolean;
  onSelect: () => void;
  testID: string;
  /** Shown while the method is selected. */
  children: ReactNode;
}

/**
 * The children are unmounted, not hidden, when the other method is selected. Text in the account
 * fields survives this because its values live in the screen's hook. WalletBox loses its own
 * state: coming back to the card mounts it anew, with its page loaded and its waiting time counted
 * from the start.
 */
function Method({ title, isSelected, onSelect, testID, children }: MethodProps) {
  return (
    <View style={styles.method}>
      <View style={styles.row}>
        <ZANDText style={styles.title}>{title}</ZANDText>
        <ZANDRadioButton accessibilityLabel={title} selected={isSelected} setSelected={onSelect} testID={testID} />
      </View>
      {isSelected && children}
    </View>
  );
}

const { color, spacing, typography } = theme;

/**
 * The title may shrink, so a long translation wraps instead of pushing the radio button out of the
 * row.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.subtle },
  content: { ...formColumn, gap: spacing['2xl'], paddingHorizontal: spacing.md, paddingVertical: spacing['2xl'] },
  method: { gap: spacing.base },
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', minHeight: spacing.xl },
  title: { ...typography.text.labelLarge, flexShrink: 1 },
  footer: { alignItems: 'center', marginTop: spacing.md },
  update: { width: 287 },
});
