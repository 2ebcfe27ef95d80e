import { useEffect, useRef } from 'react';

import { subscribeToAppState } from '@/platform/appState/appState';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  clearIATA,
  clearTrackingParams,
  selectLastActivityAt,
  selectTrackingParam,
  selectTrackingParams,
  setLastActivityAt,
} from '@/store/slices/deeplinkSlice';

const INACTIVITY_TIMEOUT_MS = 30 * 60_000;
const EVALUATION_MS = 60_000;

const isExpired = (lastActivityAt: number | null) =>
  lastActivityAt !== null && Date.now() - lastActivityAt >= INACTIVITY_TIMEOUT_MS;

/** A link's tracking codes hold until the guest has done nothing for half an hour. Nobody is signed out for it. */
export function useInactivityTimer(): { recordActivity: () => void } {
  const dispatch = useAppDispatch();
  const storedActivityAt = useAppSelector(selectLastActivityAt);
  const hasTracking = Object.keys(useAppSelector(selectTrackingParams)).length > 0;
  const hasIATA = Boolean(useAppSelector((state) => selectTrackingParam(state, 'IATA')));
  // Touches are many: their time goes to the store only when the app leaves the foreground.
  const lastActivityAt = useRef(storedActivityAt);

  useEffect(() => {
    lastActivityAt.current = storedActivityAt;
  }, [storedActivityAt]);

  useEffect(() => {
    if (!hasIATA) return undefined;
    return subscribeToAppState((state) => {
      if (state === 'background') dispatch(clearIATA());
    });
  }, [dispatch, hasIATA]);

  useEffect(() => {
    if (!hasTracking) return undefined;
    const clearIfExpired = () => {
      if (isExpired(lastActivityAt.current)) dispatch(clearTrackingParams());
    };
    clearIfExpired();
    const timer = setInterval(clearIfExpired, EVALUATION_MS);
    const unsubscribe = subscribeToAppState((state) => {
      if (state === 'active') clearIfExpired(); // coming back is no activity yet
      if (state === 'background' && lastActivityAt.current) dispatch(setLastActivityAt(lastActivityAt.current));
    });
    return () => {
      clearInterval(timer);
      unsubscribe();
    };
  }, [dispatch, hasTracking]);

  const recordActivity = () => {
    if (!hasTracking) return;
    if (isExpired(lastActivityAt.current)) dispatch(clearTrackingParams());
    else lastActivityAt.current = Date.now();
  };
  return { recordActivity };
}
