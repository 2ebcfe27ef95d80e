/*
 * Talks to the experience platform over HTTP: events, consents, push tokens and questions for
 * proposals all carry the identity map with this installation's id. start() has to come first,
 * since each address contains the environment and can't be built without it. The device id and the
 * announced push token are kept in a store, so they outlast the running app, while the environment
 * is held in memory.
 */
import { appPlatform, getAppId } from '@/platform/appInfo/appInfo';
import { askVendor, postToVendor } from '@/platform/network/postToVendor';
import { makeUuid } from '@/platform/random/random';
import { settings } from '@/platform/settings/settings';
import { openStore } from '@/platform/storage/openStore';
import type { KeyValueStore } from '@/platform/storage/types';

import { getIdentityMap, identities } from './identities';
import { letScreenAnswer } from './letScreenAnswer';
import { createPropositions } from './propositions';
import type { ExperiencePlatform } from './types';

const { edgeHost } = settings.experiencePlatform;
const DEVICE_ID_KEY = 'deviceId';
const PUSH_TOKEN_KEY = 'pushToken';

let store: KeyValueStore | undefined;
/**
 * Opened at first use and then kept, so loading this module touches no storage.
 */
const getStore = () => (store ??= openStore({ id: 'experience-platform' }));

let environment = '';
let deviceId = '';

/** A random name by which the platform knows this installation again. */
function getDeviceId(): string {
  if (deviceId) return deviceId;
  // A stored id wins over a new one; writing it back makes a fresh one last beyond this run.
  deviceId = getStore().getString(DEVICE_ID_KEY) ?? makeUuid();
  getStore().set(DEVICE_ID_KEY, deviceId);
  return deviceId;
}

function getAddress(path: string, parameter: string): string {
  if (!environment) throw new Error('The experience platform was not started');
  // The environment may contain a slash: "zandoro/staging" ends up as "zandoro%2Fstaging".
  return `${edgeHost}/ee/${path}?${parameter}=${encodeURIComponent(environment)}`;
}

const post = (path: string, parameter: string, body: object): Promise<void> =>
  postToVendor(getAddress(path, parameter), body);

function sendPushToken(token: string, denylisted: boolean): Promise<void> {
  const id = getDeviceId();
  const service = appPlatform === 'iOS' ? 'apns' : 'fcm';
  const identity = { namespace: { code: 'FPID' }, id };
  const details = { appID: getAppId(), platform: service, token, denylisted, identity };
  const xdm = { timestamp: new Date().toISOString(), identityMap: getIdentityMap(id) };
  return post('v2/interact', 'dataStreamId', { event: { xdm, data: { pushNotificationDetails: [details] } } });
}

/** The platform must be told which token to forget, also when that fails at first and the app has ended since. */
async function replacePushToken(token: string | null): Promise<void> {
  const known = getStore().getString(PUSH_TOKEN_KEY);
  if (token) {
    // Stored before it is sent, so that a token whose announcement failed halfway can still be
    // withdrawn later.
    getStore().set(PUSH_TOKEN_KEY, token);
    await sendPushToken(token, false);
  } else if (known) {
    await sendPushToken(known, true);
    // Reached only when the platform has accepted the withdrawal; after a failure the token stays,
    // and the next call with null tries again.
    getStore().remove(PUSH_TOKEN_KEY);
  }
}

let lastReplacement = Promise.resolve();

/** The experience platform through its public HTTP interface, which phones need no SDK for. */
export const edgeNetwork: ExperiencePlatform = {
  async start(environmentId) {
    environment = environmentId;
  },
  async sendEvent(data) {
    // Put together before the pause, so the event tells the time and the identities of the call.
    // Data may bring its own timestamp but can't replace the identity map, which comes last.
    const xdm = { timestamp: new Date().toISOString(), ...data, identityMap: getIdentityMap(getDeviceId()) };
    await letScreenAnswer();
    await post('v2/interact', 'dataStreamId', { event: { xdm } });
  },
  async setConsents(value) {
    const consent = [{ standard: 'Adobe', version: '2.0', value }];
    await post('v1/privacy/set-consent', 'configId', { identityMap: getIdentityMap(getDeviceId()), consent });
  },
  ...identities,
  ...createPropositions(async (query) => {
    const xdm = { timestamp: new Date().toISOString(), identityMap: getIdentityMap(getDeviceId()) };
    return askVendor(getAddress('v2/interact', 'dataStreamId'), { event: { xdm }, query });
  }),
  /** One after the other, so that the last one wins. */
  setPushIdentifier(token) {
    const replacement = lastReplacement.then(() => replacePushToken(token));
    // The queue goes on after a failure, which only the caller of that one replacement gets to
    // see.
    lastReplacement = replacement.catch(() => undefined);
    return replacement;
  },
};
