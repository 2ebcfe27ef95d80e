import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { Screens } from '@/navigation/screens';

import { getForceOnboardingEveryLaunch, getHasCompletedOnboarding } from '../shared/onboardingFlags';

async function isOnboardingDue(): Promise<boolean> {
  const [isCompleted, isForced] = await Promise.all([getHasCompletedOnboarding(), getForceOnboardingEveryLaunch()]);
  return !isCompleted || isForced;
}

/**
 * Gives what the intro calls at its end. The next screen opens then, or when the guest comes back from a page that a link
 * has opened over the splash.
 */
export function useStartupFlow(): () => void {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [hasEnded, setHasEnded] = useState(false);

  useEffect(() => {
    if (!hasEnded || !isFocused) return;
    let isStale = false;
    const goOn = async () => {
      const isDue = await isOnboardingDue();
      if (isStale) return;
      const [name, params] = isDue ? [Screens.Onboarding] : [Screens.Splash, { flow: 'authGate' }];
      navigation.dispatch(StackActions.replace(name, params));
    };
    void goOn();
    return () => {
      isStale = true;
    };
  }, [hasEnded, isFocused, navigation]);

  return () => setHasEnded(true);
}
