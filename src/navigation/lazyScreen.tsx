import { type ComponentType, use } from 'react';

const RETRY_DELAY_MS = 1000;
const PAUSE_MS = 50;

const loaders: (() => Promise<unknown>)[] = [];

/** A screen whose code loads when it is first opened, or before. */
export function lazyScreen(load: () => Promise<ComponentType>): ComponentType {
  let Screen: ComponentType | undefined;
  let loading: Promise<ComponentType> | undefined;

  const loadOnce = () => {
    if (loading) return loading;
    loading = load().then((component) => (Screen = component));
    // A load that failed is tried again when the guest does. Not at once: React draws a failed screen twice, and would
    // load for ever instead of showing the error.
    loading.catch(() => setTimeout(() => (loading = undefined), RETRY_DELAY_MS));
    return loading;
  };
  loaders.push(loadOnce);

  return function LazyScreen() {
    const Loaded = Screen ?? use(loadOnce());
    return <Loaded />;
  };
}

/**
 * Loads the code of all screens, one after the other, with pauses for the guest's presses. A screen that loads only when
 * it is opened shows a spinner for 300 ms at least: so long React keeps one that it has shown.
 */
export async function loadScreensAhead() {
  for (const load of loaders) {
    // oxlint-disable-next-line no-await-in-loop
    await load().catch(() => undefined); // opening the screen tries again, and says so when it fails
    // oxlint-disable-next-line no-await-in-loop
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
  }
}
