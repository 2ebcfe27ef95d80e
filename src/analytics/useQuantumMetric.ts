import { useEffect } from 'react';

import { sessionReplay } from '@/platform/sessionReplay/sessionReplay';
import { useAppDispatch } from '@/store/hooks';
import { setQuantumMetricSession } from '@/store/slices/quantumMetricSlice';

/** Starts session replay and keeps how it names the session: who has these texts can watch the guest. Never log them. */
export function useQuantumMetric(): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    sessionReplay?.start();
    return sessionReplay?.subscribeToSession(({ sessionCookie = '', userString = '', replayUrl = '' }) => {
      dispatch(setQuantumMetricSession({ sessionCookie, userString, replayUrl }));
    });
  }, [dispatch]);
}
