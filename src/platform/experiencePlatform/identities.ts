import type { ExperiencePlatform } from './types';

const names = new Map<string, Set<string>>();

/**
 * By which names the platform knows the device's user. They last as long as the app runs: who is signed in is told anew
 * at each start, so that no member's number lies open on the device.
 */
export const identities: Pick<ExperiencePlatform, 'addIdentity' | 'removeIdentity' | 'getIdentities'> = {
  async addIdentity(namespace, id) {
    names.set(namespace, new Set(names.get(namespace)).add(id));
  },
  async removeIdentity(namespace, id) {
    names.get(namespace)?.delete(id);
  },
  getIdentities: async (namespace) => [...(names.get(namespace) ?? [])],
};

/** The names as an event carries them. A person's own name comes before the device's. */
export function getIdentityMap(deviceId: string) {
  const people = [...names]
    .filter(([, ids]) => ids.size > 0)
    .map(([namespace, ids]) => [
      namespace,
      [...ids].map((id) => ({ id, authenticatedState: 'authenticated', primary: true })),
    ]);
  return { FPID: [{ id: deviceId, primary: people.length === 0 }], ...Object.fromEntries(people) };
}
