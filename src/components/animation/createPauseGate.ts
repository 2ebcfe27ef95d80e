/** Holds steps while a run is paused. */
export function createPauseGate() {
  let isClosed = false;
  let waiters: (() => void)[] = [];

  const open = () => {
    isClosed = false;
    // The list is emptied before the calls, so each waiter is released once. The waiting code
    // itself goes on in microtasks, after this loop has ended.
    const released = waiters;
    waiters = [];
    for (const release of released) release();
  };

  return {
    isClosed: () => isClosed,
    close: () => {
      isClosed = true;
    },
    open,
    wait: (): Promise<void> =>
      isClosed
        ? new Promise((resolve) => {
            waiters.push(resolve);
          })
        : Promise.resolve(),
  };
}
