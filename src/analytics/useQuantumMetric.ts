import { useEffect } from 'react';

import { sessionReplay } from '@/platform/sessionReplay/sessionReplay';
import type { ReplaySession } from '@/platform/sessionReplay/types';
import { useAppDispatch } from '@/store/hooks';
import { setQuantumMetricSession } from '@/store/slices/quantumMetricSlice';

/** Starts session replay and keeps how it names the session: who has these texts can watch the guest. Never log them. */
export function useQuantumMetric(): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const keep = ({ sessionCookie = '', userString = '', replayUrl = '' }: ReplaySession) => {
      dispatch(setQuantumMetricSession({ sessionCookie, userString, replayUrl }));
    };
    sessionReplay?.start();
    if (sessionReplay) return sessionReplay.subscribeToSession(keep);
    keep({}); // or each sign-in would wait for a session that never comes
  }, [dispatch]);
}
