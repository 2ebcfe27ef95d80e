/** The sections of the home page that come in one after the other, in this order. */
export const SECTION_REVEAL_ORDER = [
  'propertyCard',
  'takeAnotherLook',
  'creditCardPlacement',
  'contentCards',
  'discoverMore',
  'helpSection',
] as const;

export type SectionId = (typeof SECTION_REVEAL_ORDER)[number];

export const SECTION_REVEAL_MAX_WAIT_MS = 1500;
export const SECTION_SETTLE_MS = 300;
export const SECTION_REVEAL_STAGGER_MS = 60;

type Timer = ReturnType<typeof setTimeout>;

/**
 * Lets sections come in together that get their content within a short time. Whoever is later than the deadline comes in
 * at once.
 */
export function createSectionRevealCoordinator(readClock: () => number = Date.now) {
  const deadline = readClock() + SECTION_REVEAL_MAX_WAIT_MS;
  const pending = new Map<number, () => void>();
  const timers = new Set<Timer>();
  let flushTimer: Timer | undefined;

  const startTimer = (action: () => void, delay: number): Timer => {
    const timer = setTimeout(() => {
      timers.delete(timer);
      action();
    }, delay);
    timers.add(timer);
    return timer;
  };

  const flush = () => {
    const batch = [...pending].sort(([one], [other]) => one - other);
    pending.clear();
    batch.forEach(([, reveal], place) =>
      place === 0 ? reveal() : startTimer(reveal, place * SECTION_REVEAL_STAGGER_MS),
    );
  };

  /** Waits until the page has come to rest, but never past the deadline. */
  const scheduleFlush = () => {
    if (flushTimer !== undefined) {
      clearTimeout(flushTimer);
      timers.delete(flushTimer);
    }
    flushTimer = startTimer(flush, Math.max(0, Math.min(SECTION_SETTLE_MS, deadline - readClock())));
  };

  return {
    /** Lower priorities come in first. Gives what takes the request back. */
    requestReveal(priority: number, reveal: () => void): () => void {
      if (readClock() >= deadline) {
        reveal();
        return () => undefined;
      }
      pending.set(priority, reveal);
      scheduleFlush();
      return () => void pending.delete(priority);
    },
    reportLayoutChange() {
      if (pending.size > 0) scheduleFlush();
    },
    dispose() {
      timers.forEach(clearTimeout);
      timers.clear();
      pending.clear();
    },
  };
}

export type SectionRevealCoordinator = ReturnType<typeof createSectionRevealCoordinator>;
