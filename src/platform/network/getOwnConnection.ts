import { Platform } from 'react-native';

/**
 * The header that gives a request a connection of its own. On Android `expo/fetch` may wait a quarter of an hour for one that
 * was lost while the phone slept. From iPhones servers refuse the header.
 */
export const getOwnConnection = (): Record<string, string> =>
  Platform.OS === 'android' ? { Connection: 'close' } : {};
