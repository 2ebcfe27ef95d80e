import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';

import { CloseButton } from '@/components/GlobalHeader/CloseButton';
import { useToast } from '@/components/toast/useToast';
import { useLocale } from '@/content/useLocale';
import { resetNavigationToAppHome } from '@/navigation/resets';
import { screenOptions } from '@/navigation/screenOptions';
import { useLeavingGuard } from '@/navigation/useLeavingGuard';

/**
 * Behind a canceled stay lies nothing that a guest could return to: every way back leads home. A link may take the page
 * away before it was read. Its number then shows above what comes next.
 */
export function useLeaveCancellation(cancellationNumber: string): void {
  const { t } = useLocale();
  const navigation = useNavigation();
  const [isLeaving, setIsLeaving] = useState(false);
  const { showSuccessToast } = useToast();
  const tellNumber = () => {
    const number = `${t('stays.inStays.stayDetails.cancellation')} #${cancellationNumber}`;
    showSuccessToast(number, undefined, t('stays.cancellationConfirmation.headline'));
  };
  useLeavingGuard(!isLeaving, { isSending: false, onBlocked: () => setIsLeaving(true), onReleased: tellNumber });

  useLayoutEffect(() => {
    const headerLeft = () => <CloseButton onPress={() => setIsLeaving(true)} />;
    navigation.setOptions(screenOptions({ headerLeft, title: t('stays.cancellationConfirmation.title') }));
  }, [navigation, t]);

  // The navigation lets the screen go only after the render without the guard.
  useEffect(() => {
    if (isLeaving) resetNavigationToAppHome(navigation);
  }, [isLeaving, navigation]);
}
