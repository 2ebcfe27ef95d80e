import { type NavigationAction, useNavigation } from '@react-navigation/native';

import { useFocusedPreventRemove } from '@/navigation/useFocusedPreventRemove';
import { useLocale } from '@/content/useLocale';
import { showAlert } from '@/platform/alert/showAlert';

/** Asks before an unfinished verification is given up. After it, every way out finishes the enrollment. */
export function useLeaveGuards(address: string, finish: () => Promise<void>) {
  const navigation = useNavigation();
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
  useFocusedPreventRemove(address.includes('confirmation-page'), () => void finish());
}
