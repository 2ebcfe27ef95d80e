import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';

import { CloseButton } from '@/components/GlobalHeader/CloseButton';
import { useLocale } from '@/content/useLocale';
import { resetNavigationToAppHome } from '@/navigation/resets';
import { screenOptions } from '@/navigation/screenOptions';
import { useLeavingGuard } from '@/navigation/useLeavingGuard';

/** Behind a canceled stay lies nothing that a guest could return to: every way back leads home. */
export function useLeaveCancellation(): void {
  const { t } = useLocale();
  const navigation = useNavigation();
  const [isLeaving, setIsLeaving] = useState(false);
  useLeavingGuard(!isLeaving, { isSending: false, onBlocked: () => setIsLeaving(true) });

  useLayoutEffect(() => {
    const headerLeft = () => <CloseButton onPress={() => setIsLeaving(true)} />;
    navigation.setOptions(screenOptions({ headerLeft, title: t('stays.cancellationConfirmation.title') }));
  }, [navigation, t]);

  // The navigation lets the screen go only after the render without the guard.
  useEffect(() => {
    if (isLeaving) resetNavigationToAppHome(navigation);
  }, [isLeaving, navigation]);
}
