import { postToVendor } from '@/platform/network/postToVendor';
import { makeUuid } from '@/platform/random/random';
import { settings } from '@/platform/settings/settings';
import { openStore } from '@/platform/storage/openStore';
import type { ExperiencePlatform } from './types';

const { edgeHost } = settings.experiencePlatform;
const DEVICE_ID_KEY = 'deviceId';

let environment = '';
let deviceId = '';

/** A random name by which the platform knows this installation again. */
function getDeviceId(): string {
  if (deviceId) return deviceId;
  const store = openStore({ id: 'experience-platform' });
  deviceId = store.getString(DEVICE_ID_KEY) ?? makeUuid();
  store.set(DEVICE_ID_KEY, deviceId);
  return deviceId;
}

const getIdentityMap = () => ({ FPID: [{ id: getDeviceId(), primary: true }] });

function post(path: string, parameter: string, body: object): Promise<void> {
  if (!environment) throw new Error('The experience platform was not started');
  const address = `${edgeHost}/ee/${path}?${parameter}=${encodeURIComponent(environment)}`;
  return postToVendor(address, body);
}

/** The experience platform through its public HTTP interface, which phones need no SDK for. */
export const edgeNetwork: ExperiencePlatform = {
  async start(environmentId) {
    environment = environmentId;
  },
  async sendEvent(data) {
    const xdm = { timestamp: new Date().toISOString(), ...data, identityMap: getIdentityMap() };
    await post('v2/interact', 'dataStreamId', { event: { xdm } });
  },
  async setConsents(value) {
    const consent = [{ standard: 'Adobe', version: '2.0', value }];
    await post('v1/privacy/set-consent', 'configId', { identityMap: getIdentityMap(), consent });
  },
};
