import { useEffect } from 'react';

import { hasCredentials } from '@/auth/useAuthState';
import { waitForOrders } from '@/navigation/heldScreens';
import { reloadPage, subscribeToOtherTabs } from '@/platform/otherTabs/otherTabs';
import { readKeptPart } from '@/store/persistState';
import { getSecureStorage } from '@/store/secureStorage';
import { createStorageAdapter } from '@/store/storageAdapter';
import { store } from '@/store/store';

const keptSession = { key: 'auth', storage: createStorageAdapter(getSecureStorage) } as const;

async function leaveEndedSession(): Promise<void> {
  if (!hasCredentials(store.getState().auth)) return;
  const session = await readKeptPart(keptSession);
  if (session?.refreshToken) return;
  await waitForOrders();
  reloadPage();
}

/** Whoever signs out in one tab of a browser is signed out in all: another would renew the session and keep it again. */
export function useSignOutElsewhere(): void {
  useEffect(() => subscribeToOtherTabs(() => void leaveEndedSession()), []);
}
