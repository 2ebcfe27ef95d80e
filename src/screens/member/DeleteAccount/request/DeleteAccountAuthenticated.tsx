import { useState } from 'react';

import { useMemberData } from '@/auth/member/useMemberData';
import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';

import { DeletionRequest, type DeletionRequestProps } from './DeletionRequest';

/** The form waits for the member's data, which fill it. */
export function DeleteAccountAuthenticated(props: Omit<DeletionRequestProps, 'memberProfile'>) {
  const { memberProfile, isLoading } = useMemberData();
  // A profile that couldn't be had is asked for again now and then: that must not take the form away.
  const [isReady, setIsReady] = useState(!isLoading);
  if (!isLoading && !isReady) setIsReady(true);
  return isReady ? <DeletionRequest {...props} memberProfile={memberProfile} /> : <FullscreenLoadingSpinner />;
}
