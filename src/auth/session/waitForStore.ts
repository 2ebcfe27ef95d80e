import { type RootState, store } from '@/store/store';

/** Ends as soon as the store's state is as wanted, or when the time is up. */
export const waitForStore = (isReady: (state: RootState) => boolean, limitMs: number): Promise<void> =>
  new Promise((resolve) => {
    if (isReady(store.getState())) {
      resolve();
      return;
    }
    const finish = () => {
      clearTimeout(timer);
      unsubscribe();
      resolve();
    };
    const timer = setTimeout(finish, limitMs);
    const unsubscribe = store.subscribe(() => {
      if (isReady(store.getState())) finish();
    });
  });
