import { type ComponentType, lazy } from 'react';

const PAUSE_MS = 500;

/** A screen whose code loads when it is first opened. A load that fails is tried again when the guest does. */
export function lazyScreen(load: () => Promise<ComponentType>): ComponentType {
  const make = () =>
    lazy(async () => {
      try {
        return { default: await load() };
      } catch (error) {
        // The failed one would fail for ever. But it must first be drawn and fail, or React would load without end.
        setTimeout(() => {
          Loaded = make();
        }, PAUSE_MS);
        throw error;
      }
    });
  let Loaded = make();
  return function LazyScreen() {
    return <Loaded />;
  };
}
