import Constants from 'expo-constants';

/** How a web view of this device names itself; nothing where it can't tell. */
export const getWebViewUserAgent = (): Promise<string | null> => Constants.getWebViewUserAgentAsync();
