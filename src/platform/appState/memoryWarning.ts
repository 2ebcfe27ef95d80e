import { AppState } from 'react-native';

export function subscribeToMemoryWarning(onWarning: () => void): () => void {
  const listener = AppState.addEventListener('memoryWarning', onWarning);
  return () => listener.remove();
}
