import { useEffect } from 'react';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { type ReplaySession, sessionReplay } from '@/platform/sessionReplay/sessionReplay';
import { useAppDispatch } from '@/store/hooks';
import { setQuantumMetricSession } from '@/store/slices/quantumMetricSlice';

/** Begins a new page of the recording whenever another route shows. The first one is the recording's own. */
function nameReplayPages(): () => void {
  let hasFirst = false;
  let shown: string | undefined;
  return rootNavigationRef.addListener('state', () => {
    const name = rootNavigationRef.getCurrentRoute()?.name;
    if (hasFirst && name && name !== shown) sessionReplay?.namePage(name);
    hasFirst ||= name !== undefined;
    shown = name;
  });
}

/** Starts session replay and keeps how it names the session: who has these texts can watch the guest. Never log them. */
export function useQuantumMetric(): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const keep = ({ sessionCookie = '', userString = '', replayUrl = '' }: ReplaySession) => {
      dispatch(setQuantumMetricSession({ sessionCookie, userString, replayUrl }));
    };
    if (!sessionReplay) {
      keep({}); // or each sign-in would wait for a session that never comes
      return;
    }
    sessionReplay.start();
    const subscriptions = [sessionReplay.subscribeToSession(keep), nameReplayPages()];
    return () => subscriptions.forEach((unsubscribe) => unsubscribe());
  }, [dispatch]);
}
