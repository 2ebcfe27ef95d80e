import { CommonActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useCredentials } from '@/auth/useCredentials';
import { Screens } from '@/navigation/screens';
import { useStartup } from '@/navigation/startup';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectHasSkippedAuthGate } from '@/store/slices/authGateSlice';
import { endHomeEntrance, startHomeEntrance } from '@/store/slices/homeEntranceSlice';

/** Members find their picture in the same place: the tabs come without a transition. */
const getTabs = (isMember: boolean) => ({
  index: 0,
  routes: [{ name: Screens.Tabs, params: isMember ? { seamlessEntry: true } : undefined }],
});

/**
 * Opens the tabs when the splash has played and the app is ready. Both wait while a page that a link has opened lies over
 * the splash, and count when it closes.
 */
export function useAuthGate() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { hasFinishPrefetch, isInitialized } = useStartup();
  const isReady = hasFinishPrefetch && isInitialized;
  const isMember = useCredentials().user !== undefined;
  const hasSkipped = useAppSelector(selectHasSkippedAuthGate);
  const [isFinished, setIsFinished] = useState(false);
  const [landed, setLanded] = useState<{ heroImageUrl?: string }>();

  useEffect(() => {
    if (landed) dispatch(isFocused ? startHomeEntrance(landed) : endHomeEntrance());
  }, [dispatch, isFocused, landed]);

  const isDone = isFinished || (!isMember && hasSkipped);
  useEffect(() => {
    if (isDone && isReady && isFocused) navigation.dispatch(CommonActions.reset(getTabs(isMember)));
  }, [isDone, isFocused, isMember, isReady, navigation]);

  return {
    isMember,
    isReady,
    land: (heroImageUrl?: string) => setLanded({ heroImageUrl }),
    finish: () => setIsFinished(true),
  };
}
