/** The phones' engine keeps the hours of 32 spans of days, however long a phone stays in one place. */
const MORE_THAN_IT_KEEPS = 40;
const MONTH_MS = 3e9;

let noticedAt = 0;

/**
 * After a flight the engine goes on with the hours of home. It looks where the phone is only when asked for a day that it
 * doesn't keep: so days of the seventies come before each reading of today. One wouldn't do, as zones may differ in summer only.
 */
export function noticeTimeZone(): void {
  const second = Math.floor(Date.now() / 1000);
  if (second === noticedAt) return;
  noticedAt = second;
  for (let month = 0; month < MORE_THAN_IT_KEEPS; month++) new Date(month * MONTH_MS).getHours();
  new Date().getHours(); // a new zone that was like home in those years shows only now
}
