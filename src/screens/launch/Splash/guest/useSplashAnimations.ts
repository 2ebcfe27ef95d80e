import { useNavigation } from '@react-navigation/native';

import { useCredentials } from '@/auth/useCredentials';
import { resetRootNavigator } from '@/navigation/resets';
import { Screens } from '@/navigation/screens';

import { useEntrance } from './useEntrance';
import { useSkip } from './useSkip';

/** How the guests' splash comes and goes, and what its buttons do. */
export function useSplashAnimations(onFinish: () => void) {
  const navigation = useNavigation();
  const { isSigningIn, signIn } = useCredentials();
  const entrance = useEntrance();
  const { skip, ...exit } = useSkip(onFinish);

  const handleSkipPress = () => {
    if (entrance.buttonsEnabled) skip();
  };

  const handleSignInPress = async () => {
    const credentials = await signIn(); // never fails
    // Who has gone on without it meanwhile stays there.
    if (!credentials?.accessToken || !navigation.isFocused()) return;
    resetRootNavigator({ index: 0, routes: [{ name: Screens.Tabs }] });
  };

  return { ...entrance, ...exit, isSigningIn, handleSignInPress, handleSkipPress };
}
