import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import { QueryClient } from '@tanstack/react-query';

import { appStorage } from './appStorage';
import { createStorageAdapter } from './storageAdapter';

export const queryClient = new QueryClient({ defaultOptions: { queries: { gcTime: 5 * 60_000 } } });

export const queryPersister = createAsyncStoragePersister({ storage: createStorageAdapter(appStorage) });
