import { useState } from 'react';

const RELEASE_DELAY_MS = 500;

/** One guard for the whole app: two different buttons pressed at once are a double press as well. */
let isPressRunning = false;

/**
 * Runs the handler unless a guarded press is running or ended less than half a second ago. The handler must end: until
 * it does, every guarded control of the app ignores presses.
 */
async function handleSafePress(handler: () => unknown) {
  if (isPressRunning) return;
  isPressRunning = true;
  try {
    await handler();
  } finally {
    setTimeout(() => {
      isPressRunning = false;
    }, RELEASE_DELAY_MS);
  }
}

/** Also an action that fails at once gives a promise. */
const run = async (action: () => unknown) => action();

/** Keeps presses that must not run twice from doing so. */
export function useSafePressHandler() {
  const [isDisabled, setIsDisabled] = useState(false);

  /** Runs the action with `isDisabled` set, for this component's own control to be disabled meanwhile. */
  const toggleAndDispatch = async (action: () => unknown) => {
    setIsDisabled(true);
    await run(action).finally(() => setIsDisabled(false));
  };

  return { isDisabled, handleSafePress, toggleAndDispatch };
}
