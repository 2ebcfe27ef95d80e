/** How far the flows' time is from the machine's: `playwright.config.ts` works it out. */
export const span = Number(process.env.CLOCK_SPAN ?? 0);

/** Moves the date of a page or a process by so many milliseconds. Timers run as ever. */
export function moveDate(by: number) {
  const { now } = Date;
  Date.now = () => now() + by;
  globalThis.Date = new Proxy(Date, {
    construct: (date, args, made) => Reflect.construct(date, args.length > 0 ? args : [date.now()], made) as Date,
  });
}

moveDate(span);
