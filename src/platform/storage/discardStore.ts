import { deleteMMKV } from 'react-native-mmkv';

/** Deletes an encrypted store whose key is lost. It must not be open. */
export const discardStore = (id: string): void => void deleteMMKV(id);
