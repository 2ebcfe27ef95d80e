import { getBuildExtras } from '@/platform/appInfo/buildExtras';
import { receivePushesFor } from '@/platform/push/companyPushes';

/** What the app calls of the push-marketing service's SDK. */
export interface PushMarketing {
  /** Lets the service send pushes to this device. */
  enablePush: () => Promise<void>;
  /** Tells the service which member the device belongs to. */
  setContactKey: (membershipNumber: string) => Promise<void>;
  /** By which the service knows this device, if it does. */
  getDeviceId: () => Promise<string | null>;
}

/** The push-marketing service has only a closed SDK, which no public registry carries. Bind it here, in place of `null`. */
const vendor = null as PushMarketing | null;

/** In the mock flavour the local hotel company sends the service's messages too. */
const company: PushMarketing = {
  enablePush: async () => undefined,
  setContactKey: async (membershipNumber) => receivePushesFor(membershipNumber),
  getDeviceId: async () => null,
};

export const pushMarketing = getBuildExtras().appVariant === 'mock' ? company : vendor;
