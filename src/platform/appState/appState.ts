import { AppState, type AppStateStatus } from 'react-native';

export type { AppStateStatus };

export const getAppState = (): AppStateStatus => AppState.currentState;

export function subscribeToAppState(onChange: (state: AppStateStatus) => void): () => void {
  const listener = AppState.addEventListener('change', onChange);
  return () => listener.remove();
}
