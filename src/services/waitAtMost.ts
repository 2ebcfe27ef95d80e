export const TIMED_OUT = Symbol('timed out');

/** Stops the waiting, not the work: that goes on, and must cope with its own late failure. */
export async function waitAtMost<Result>(limitMs: number, work: Promise<Result>): Promise<Result | typeof TIMED_OUT> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<typeof TIMED_OUT>((resolve) => {
    timer = setTimeout(() => resolve(TIMED_OUT), limitMs);
  });
  try {
    return await Promise.race([work, limit]);
  } finally {
    clearTimeout(timer);
  }
}
