import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

export const getSecureItem = (name: string) => getItemAsync(name);
export const setSecureItem = (name: string, value: string) => setItemAsync(name, value);
export const deleteSecureItem = (name: string) => deleteItemAsync(name);
