/** What the phone keeps: it outlives a run of the app, which a test ends with `jest.resetModules()`. */
export const mockFiles = new Map<string, Map<string, string | boolean>>();
export const mockSecureItems = new Map<string, string>();
/** Set `trouble` and the place of the key does that instead of answering. */
export const mockSecurePlace: { trouble?: () => Promise<never> } = {};

jest.mock('@/platform/storage/openStore', () => ({
  openStore: ({ id, encryptionKey }: { id: string; encryptionKey?: string }) => {
    const name = encryptionKey ? `${id} ${encryptionKey}` : id;
    const file = mockFiles.get(name) ?? new Map<string, string | boolean>();
    mockFiles.set(name, file);
    return {
      getString: (key: string) => file.get(key),
      set: (key: string, value: string) => file.set(key, value),
      remove: (key: string) => file.delete(key),
    };
  },
}));
jest.mock('@/platform/storage/discardStore', () => ({
  discardStore: (id: string) => {
    for (const name of mockFiles.keys()) if (name.startsWith(id)) mockFiles.delete(name);
  },
}));
jest.mock('@/platform/secureItems/secureItems', () => ({
  getSecureItem: async (name: string) =>
    mockSecurePlace.trouble ? mockSecurePlace.trouble() : (mockSecureItems.get(name) ?? null),
  setSecureItem: async (name: string, value: string) => mockSecureItems.set(name, value),
}));
