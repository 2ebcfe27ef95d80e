import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import { defaultShouldDehydrateQuery, notifyManager, QueryClient } from '@tanstack/react-query';
import type { Persister } from '@tanstack/react-query-persist-client';

import { getAppVersion } from '@/platform/appInfo/appInfo';

import { appStorage } from './appStorage';
import { readSnapshot } from './keptAnswers';
import { hasMark } from './queryKeys';
import { createStorageAdapter } from './storageAdapter';

const isKept = hasMark('kept');

// What a press sends is drawn before the next event, which may lead away: only then is its guest kept for the answer.
notifyManager.setScheduler(queueMicrotask);

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { gcTime: 5 * 60_000 },
    // Without a network a change fails at once: one that waited would book a room minutes after the guest gave up.
    mutations: { networkMode: 'always' },
    dehydrate: {
      shouldDehydrateQuery: (query) => isKept(query) && defaultShouldDehydrateQuery(query),
      shouldDehydrateMutation: () => false, // they hold names and cards
    },
  },
});

const persister = createAsyncStoragePersister({
  storage: createStorageAdapter(appStorage),
  deserialize: readSnapshot,
});
let written = '';

/** Every answer of any kind asks for a save. Only new ones that are kept are worth the time, often that of a press. */
export const queryPersister: Persister = {
  ...persister,
  persistClient: async (snapshot) => {
    const kept = snapshot.clientState.queries.map(({ queryHash, state }) => queryHash + state.dataUpdatedAt).join();
    if (kept === written) return;
    written = kept;
    await persister.persistClient(snapshot);
  },
  removeClient: async () => {
    written = '';
    await persister.removeClient();
  },
};

/** What one version of the app has kept is never shown to another. */
export const persistOptions = {
  persister: queryPersister,
  buster: getAppVersion() ?? '',
  // Old answers are better than none: each start asks for new ones.
  maxAge: Number.POSITIVE_INFINITY,
};
