import { useState } from 'react';

import { useCredentials } from '@/auth/useCredentials';
import { resetRootNavigator } from '@/navigation/resets';
import { Screens } from '@/navigation/screens';

import { useEntrance } from './useEntrance';
import { useSkip } from './useSkip';

/** How the guests' splash comes and goes, and what its buttons do. */
export function useSplashAnimations(onFinish: () => void) {
  const { signIn } = useCredentials();
  const [isSigningIn, setIsSigningIn] = useState(false);
  const entrance = useEntrance();
  const { skip, ...exit } = useSkip(onFinish);

  const handleSkipPress = () => {
    if (entrance.buttonsEnabled) skip();
  };

  const handleSignInPress = async () => {
    setIsSigningIn(true);
    const credentials = await signIn(); // never fails
    if (credentials?.accessToken) resetRootNavigator({ index: 0, routes: [{ name: Screens.Tabs }] });
    setIsSigningIn(false);
  };

  return { ...entrance, ...exit, isSigningIn, handleSignInPress, handleSkipPress };
}
