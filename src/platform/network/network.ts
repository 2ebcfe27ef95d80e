import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

/** Calls back on every change that the device reports; gives the function that ends it. */
export function subscribeToNetwork(onChange: (isConnected: boolean) => void): () => void {
  const listener = addNetworkStateListener((state) => onChange(state.isConnected ?? false));
  return () => listener.remove();
}

export async function getIsConnected(): Promise<boolean> {
  return (await getNetworkStateAsync()).isConnected ?? false;
}
