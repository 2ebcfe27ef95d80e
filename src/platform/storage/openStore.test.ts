import { createMMKV } from 'react-native-mmkv';

import { openStore } from './openStore';

jest.mock('react-native-mmkv');

test.each([undefined, '0'.repeat(32)])('a store opens with the key %p', (encryptionKey) => {
  jest.mocked(createMMKV).mockImplementation((options) => {
    if (options?.encryptionKey && options.compareBeforeSet) throw new Error('The app ends');
    return {} as ReturnType<typeof createMMKV>;
  });
  expect(() => openStore({ id: 'a', encryptionKey })).not.toThrow();
});
