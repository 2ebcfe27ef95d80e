import { randomBytes } from '@/platform/random/random';
import { getSecureItem, setSecureItem } from '@/platform/secureItems/secureItems';
import { discardStore } from '@/platform/storage/discardStore';
import { openStore } from '@/platform/storage/openStore';
import type { KeyValueStore } from '@/platform/storage/types';

const ID = 'secure-storage';
const KEY_ITEM = 'zand_mmkv_encryption_key';
const OPENING_LIMIT_MS = 5000;

const toHex = (bytes: Uint8Array) => Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');

async function getEncryptionKey(): Promise<string> {
  const held = await getSecureItem(KEY_ITEM);
  if (held) return held;
  discardStore(ID); // a phone that is set up from a backup gets the store back, but not its key
  const made = toHex(randomBytes(16));
  await setSecureItem(KEY_ITEM, made);
  return made;
}

const openSecureStorage = async (): Promise<KeyValueStore> =>
  openStore({ id: ID, encryptionKey: await getEncryptionKey() });

function failAfter(ms: number, message: string): { failure: Promise<never>; cancel: () => void } {
  let timer: ReturnType<typeof setTimeout>;
  const failure = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error(message)), ms);
  });
  return { failure, cancel: () => clearTimeout(timer) };
}

/**
 * The start waits for this store. Once the limit has passed it counts as failed for the whole run, so that an empty
 * session is never written over the one that could not be read in time: the next launch finds it again.
 */
async function openInTime(): Promise<KeyValueStore> {
  const { failure, cancel } = failAfter(OPENING_LIMIT_MS, 'The encrypted store did not open in time');
  try {
    return await Promise.race([openSecureStorage(), failure]);
  } finally {
    cancel();
  }
}

let opening: Promise<KeyValueStore> | undefined;

/** The encrypted store, opened by the first call. All calls share that opening, also when it has failed. */
export function getSecureStorage(): Promise<KeyValueStore> {
  opening ??= openInTime();
  return opening;
}
