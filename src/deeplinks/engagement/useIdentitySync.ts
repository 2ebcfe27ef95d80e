import { useEffect, useRef } from 'react';

import { waitForAdobeSDKInitialization } from '@/analytics/adobeSDK';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { useAppSelector } from '@/store/hooks';

import { getMemberNumber, selectMemberNumber } from './memberNumber';

const MEMBER = 'MemberId';
const PROSPECT = 'ProspectsId';

async function forgetAll(namespace: string, problem: string): Promise<void> {
  try {
    const ids = await experiencePlatform.getIdentities(namespace);
    const stale = ids.filter((id) => id !== getMemberNumber()); // somebody may have signed in meanwhile
    await Promise.all(stale.map((id) => experiencePlatform.removeIdentity(namespace, id)));
  } catch (failure) {
    console.warn(problem, failure);
  }
}

async function changeMember(change: 'addIdentity' | 'removeIdentity', memberNumber: string): Promise<void> {
  try {
    await experiencePlatform[change](MEMBER, memberNumber);
  } catch (failure) {
    console.warn('[AEP Push] Failed to update the member identity:', failure);
  }
}

async function forgetProspects(): Promise<void> {
  if (await waitForAdobeSDKInitialization()) {
    await forgetAll(PROSPECT, '[useIdentitySync] Failed to remove ProspectsId identities:');
  } else {
    console.warn('[useIdentitySync] ProspectsId cleanup skipped — Adobe SDK did not initialize in time');
  }
}

/** Keeps the experience platform's events and journeys with whoever is signed in, and with nobody who was before. */
export function useIdentitySync(): void {
  const memberNumber = useAppSelector(selectMemberNumber);
  const previous = useRef<string>(undefined);

  useEffect(() => {
    if (previous.current) void changeMember('removeIdentity', previous.current);
    if (memberNumber) void changeMember('addIdentity', memberNumber);
    if (!previous.current && !memberNumber) {
      void forgetAll(MEMBER, '[AEP Push] Failed to reconcile stale member identity on startup:');
    }
    previous.current = memberNumber;
  }, [memberNumber]);

  useEffect(() => void forgetProspects(), []);
}
