import { useEffect, useRef } from 'react';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearSessionParams, selectSessionParams, selectTrackingParams } from '@/store/slices/deeplinkSlice';

import { hasSearchParams, prefillSearch } from './prefill';

/**
 * Takes over the search of the link that led here, once for as long as the screen is open. Whoever changes the search for
 * a hotel's rooms goes on from that search, not from a link of some time ago.
 */
export function useSearchPrefill(isEditMode: boolean): void {
  const dispatch = useAppDispatch();
  const params = useAppSelector(selectSessionParams);
  const trackingParams = useAppSelector(selectTrackingParams);
  const isDone = useRef(false);

  useEffect(() => {
    if (isEditMode || isDone.current || !hasSearchParams(params)) return;
    isDone.current = true;
    try {
      prefillSearch(params, trackingParams, dispatch);
    } catch (error) {
      console.warn('Deep link search prefill failed', error);
    }
    dispatch(clearSessionParams());
  }, [dispatch, isEditMode, params, trackingParams]);
}
