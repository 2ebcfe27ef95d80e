import { type ComponentType, lazy } from 'react';

/** A screen whose code loads when it is first opened. A load that fails is tried again when the guest does. */
export function lazyScreen(load: () => Promise<ComponentType>): ComponentType {
  const make = () =>
    lazy(async () => {
      try {
        return { default: await load() };
      } catch (error) {
        Loaded = make(); // the failed one would fail for ever
        throw error;
      }
    });
  let Loaded = make();
  return function LazyScreen() {
    return <Loaded />;
  };
}
