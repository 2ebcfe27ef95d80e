import { AppState, type AppStateStatus } from 'react-native';

export type { AppStateStatus };

export const getAppState = (): AppStateStatus => AppState.currentState;

export function subscribeToAppState(onChange: (state: AppStateStatus) => void): () => void {
  const listener = AppState.addEventListener('change', onChange);
  return () => listener.remove();
}

/** At once, or as soon as the guest has come back to the app. */
export function whenActive(run: () => void): void {
  if (getAppState() === 'active') {
    run();
    return;
  }
  const unsubscribe = subscribeToAppState((state) => {
    if (state !== 'active') return;
    unsubscribe();
    run();
  });
}
