/*
 * Offers buttons that bring up toasts and a tooltip, since these appear on demand and cannot be
 * laid out on the page like other components. The hooks supply the functions that show and dismiss
 * them, and each button calls one with fixed sample content.
 */
import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { useToast } from '@/components/toast/useToast';
import { useTooltip } from '@/components/tooltip/useTooltip';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ToastPosition, ToastScope, ToastType } from '@/store/slices/toastSlice';

import { State } from '../State';

export function Notices() {
  const { showErrorToast, showSuccessToast } = useToast();
  const { showTooltip, dismissTooltip } = useTooltip();
  // Arguments two to five of showErrorToast, kept apart from the message and the type. Spread into
  // the call they give message, SCREEN, the title key, BOTTOM, null, ERROR_OUTLINE; the null holds
  // the fifth place so that the type lands in the sixth. Without "as const" this would be an array
  // of unknown length, which TypeScript refuses to spread into fixed parameters.
  const outline = [ToastScope.SCREEN, { key: 'common.errorOccurred' }, ToastPosition.BOTTOM, null] as const;
  // The tooltip text comes in parts so that one of them can be bold; the space at the end of
  // '3-night ' keeps it apart from the next word.
  return (
    <State name="They appear over the page" style={styles.column}>
      <ZANDButton
        label="Success toast"
        onPress={() => showSuccessToast('You are registered for the offer.', ToastScope.SCREEN, 'Thank you')}
        variant="secondary"
      />
      <ZANDButton
        label="Error toast"
        onPress={() => showErrorToast('Your card was declined. Try another one.', ...outline, ToastType.ERROR_OUTLINE)}
        variant="secondary"
      />
      <ZANDButton
        label="Tooltip"
        onPress={() =>
          showTooltip([
            { message: '3-night ', style: { fontWeight: '700' } },
            'minimum required for your selected check-in date.',
          ])
        }
        variant="secondary"
      />
      <ZANDButton label="Dismiss tooltip" onPress={dismissTooltip} variant="secondary" />
    </State>
  );
}

const styles = StyleSheet.create({ column: { gap: theme.spacing.md } });
