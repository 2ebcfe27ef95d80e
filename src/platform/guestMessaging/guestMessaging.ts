import { getBuildExtras } from '@/platform/appInfo/buildExtras';

import { companyMessaging } from './localCompany/companyMessaging';
import type { GuestMessaging } from './types';

/** The guest-messaging vendor has only a closed SDK, which no public registry carries. Bind it here, in place of `null`. */
const vendor = null as GuestMessaging | null;

/** In the mock flavour the local hotel company plays the vendor's part. */
export const guestMessaging = getBuildExtras().appVariant === 'mock' ? companyMessaging : vendor;
