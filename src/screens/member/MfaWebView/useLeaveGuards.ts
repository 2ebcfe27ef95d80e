import { type NavigationAction, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { holdScreen } from '@/navigation/heldScreens';
import { useFocusedPreventRemove } from '@/navigation/useFocusedPreventRemove';
import { useLocale } from '@/content/useLocale';
import { showAlert } from '@/platform/alert/showAlert';

/** Asks before an unfinished verification is given up. After it, every way out finishes the enrollment. */
export function useLeaveGuards(address: string, finish: (openLink?: () => void) => Promise<void>) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const { t } = useLocale();

  const ask = (leave: NavigationAction) => {
    // The form below knows where the way began, and forgets it when it is left too: the member may try again.
    const close = () => navigation.dispatch(leave);
    showAlert(t('enrollment.webView.closeConfirmation.title'), t('enrollment.webView.closeConfirmation.message'), [
      { text: t('enrollment.webView.closeConfirmation.stay'), style: 'cancel' },
      { text: t('enrollment.webView.closeConfirmation.close'), style: 'destructive', onPress: close },
    ]);
  };

  useFocusedPreventRemove(address.includes('mfa-confirmation'), ({ data }) => ask(data.action));
  const isVerified = address.includes('confirmation-page');
  useFocusedPreventRemove(isVerified, () => void finish());
  const giveWay = useEffectEvent((openLink: () => void) => void finish(openLink));
  useEffect(
    () => (isVerified ? holdScreen(key, { isSending: false, release: (leave) => giveWay(leave) }) : undefined),
    [isVerified, key],
  );
}
