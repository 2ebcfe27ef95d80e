/**
 * For queries whose screen can't wait in silence. Without a network others wait and look as if nothing had been found;
 * these fail at once, so that the screen says why it is empty, and are asked again when the network is back.
 */
export const failOffline = { networkMode: 'always', refetchOnReconnect: true } as const;
