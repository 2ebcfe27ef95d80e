/*
 * Draws the main button of the offer page and leaves both its words and its deed to
 * useOfferAction.
 */
import { StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { LastStepButton } from '@/components/ZANDButton/LastStepButton';

import { OfferDetailIds } from '../OfferDetailIds';
import type { OfferDetail } from '../useOfferDetailScreen';
import { useOfferAction } from './useOfferAction';

/** The one next step: sign in, register or book. */
export function OfferButton({ offer, headline }: { offer: OfferDetail; headline: string }) {
  // press doesn't look at isBusy itself. Disabling the button is what holds presses back while the
  // member is registering or signing in, or while the promotions are loading.
  const { label, isBusy, press } = useOfferAction(offer, headline);
  return (
    <View style={styles.place}>
      <LastStepButton
        accessibilityLabel={label}
        disabled={isBusy}
        disableDoubleTap // the second press would take the step after
        label={label}
        onPress={press}
        testID={OfferDetailIds.offerDetailCtaButton}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { ...formColumn, paddingHorizontal: theme.spacing['2xl'] } });
