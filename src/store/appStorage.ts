import { openStore } from '@/platform/storage/openStore';

/** The plain key-value store: kept state, the query cache's snapshot, and small flags of single features. */
export const appStorage = openStore({ id: 'app-storage' });
