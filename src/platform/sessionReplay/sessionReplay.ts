import { getBuildExtras } from '@/platform/appInfo/buildExtras';
import { standIn } from './standIn';
import type { SessionReplay } from './types';

/**
 * The session-replay service has only a closed SDK, which no public registry carries. Bind it here, in place of `null`:
 * give the SDK's calls the shape of `SessionReplay`. Without it nothing is recorded.
 */
const sdk = null as SessionReplay | null;

export const sessionReplay = getBuildExtras().appVariant === 'mock' ? standIn : sdk;
