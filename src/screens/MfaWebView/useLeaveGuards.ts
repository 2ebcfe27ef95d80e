/*
 * Holds back leaving the web view, depending on the page it shows. On the verification page the
 * guest is asked first, and on the confirmation page leaving runs finish instead. The address is
 * therefore the only switch between the two guards.
 */
import { type NavigationAction, useNavigation } from '@react-navigation/native';

import { useFocusedPreventRemove } from '@/app/navigation/useFocusedPreventRemove';
import { useLocale } from '@/content/useLocale';
import { showAlert } from '@/platform/alert/showAlert';
import { useAppDispatch } from '@/store/hooks';
import { clearEnrollmentOrigin } from '@/store/slices/deeplinkSlice';

/** Asks before an unfinished verification is given up. After it, every way out finishes the enrollment. */
export function useLeaveGuards(address: string, finish: () => Promise<void>) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { t } = useLocale();

  const ask = (leave: NavigationAction) => {
    // The navigation action that was held back is sent again as it was, so back and any other way
    // out still lead where they were meant to.
    const close = () => {
      dispatch(clearEnrollmentOrigin());
      navigation.dispatch(leave);
    };
    showAlert(t('enrollment.webView.closeConfirmation.title'), t('enrollment.webView.closeConfirmation.message'), [
      { text: t('enrollment.webView.closeConfirmation.stay'), style: 'cancel' },
      { text: t('enrollment.webView.closeConfirmation.close'), style: 'destructive', onPress: close },
    ]);
  };

  useFocusedPreventRemove(address.includes('mfa-confirmation'), ({ data }) => ask(data.action));
  useFocusedPreventRemove(address.includes('confirmation-page'), () => void finish());
}
