import { getPermissionsAsync } from 'expo-notifications';

export const getIsPushAllowed = async (): Promise<boolean> => (await getPermissionsAsync()).granted;
