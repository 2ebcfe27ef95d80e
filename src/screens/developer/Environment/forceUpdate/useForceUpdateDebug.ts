import { useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  resetForceUpdate,
  selectForceUpdateDebug,
  setDebugMockVersion,
  triggerForceUpdateCheck,
} from '@/store/slices/forceUpdateSlice';

/** The version that the next check takes for the installed one counts once its field is left, or the check is asked for. */
export function useForceUpdateDebug() {
  const dispatch = useAppDispatch();
  const { mockVersion } = useAppSelector(selectForceUpdateDebug);
  const [typed, setTyped] = useState<string | null>(null);

  const handleMockVersionCommit = () => {
    if (typed !== null) dispatch(setDebugMockVersion(typed.trim() || null));
    setTyped(null);
  };
  const clearMockVersion = () => {
    dispatch(setDebugMockVersion(null));
    setTyped(null);
  };
  const handleTriggerCheck = () => {
    handleMockVersionCommit();
    dispatch(triggerForceUpdateCheck());
  };
  const resetAll = () => {
    dispatch(resetForceUpdate());
    setTyped(null);
  };

  return {
    mockVersion: typed ?? mockVersion ?? '',
    isVersionMocked: mockVersion !== null,
    typeMockVersion: setTyped,
    handleMockVersionCommit,
    clearMockVersion,
    handleTriggerCheck,
    resetAll,
  };
}
