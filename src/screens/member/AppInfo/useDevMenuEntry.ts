import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { AccountStackParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { isProdEnvironment } from '@/services/environments/environments';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironment } from '@/store/slices/appSlice';

import { tryAccessCode } from './accessCode';

const TAPS = 5;

export const isDevMenuPasswordRequired = (environment: string): boolean => isProdEnvironment(environment);

/** Testers open the developer menu with five taps on the version; where guests are served, also with a code. */
export function useDevMenuEntry() {
  const { navigate } = useNavigation<NavigationProp<AccountStackParams>>();
  const environment = useAppSelector(selectEnvironment);
  const [taps, setTaps] = useState(0);
  const [visible, setVisible] = useState(false);
  const [hasError, setHasError] = useState(false);
  const [waitSeconds, setWaitSeconds] = useState(0);

  const recordVersionPress = () => {
    if (taps < TAPS - 1) {
      setTaps(taps + 1);
      return;
    }
    setTaps(0);
    if (isDevMenuPasswordRequired(environment)) setVisible(true);
    else navigate(Screens.Environment);
  };

  const handlePasswordCancel = () => {
    setVisible(false);
    setHasError(false);
  };

  const handlePasswordSubmit = async (code: string) => {
    const { isRight, waitMs } = await tryAccessCode(code);
    setHasError(!isRight);
    setWaitSeconds(Math.ceil(waitMs / 1000));
    if (!isRight) return;
    setVisible(false);
    navigate(Screens.Environment);
  };

  return {
    recordVersionPress,
    prompt: { visible, hasError, waitSeconds, onSubmit: handlePasswordSubmit, onCancel: handlePasswordCancel },
  };
}
