const EVENTS_AT_MOST = 1000;

/** What the app tells of its guests, for tests and developers to read. */
export function createEventLog() {
  let events: unknown[] = [];
  return {
    list: (): readonly unknown[] => events,
    add: (...posted: readonly unknown[]): void => {
      events = [...events, ...posted].slice(-EVENTS_AT_MOST);
    },
    clear: (): void => {
      events = [];
    },
  };
}

export type EventLog = ReturnType<typeof createEventLog>;
