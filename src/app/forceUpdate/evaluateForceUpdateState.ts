import type { DeviceVersion } from '@/content/appConfig/types';
import { isProdEnvironment } from '@/services/environments/environments';
import type { ForceUpdateStatus } from '@/store/slices/forceUpdateSlice';

/** Testers of the other environments run whatever version they were given. */
export const isForceUpdateEnabled = (environment: string): boolean => isProdEnvironment(environment);

const readParts = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10));

/**
 * Below 0 when the first version is older, above 0 when it is newer. A part that is no number ends the comparison with
 * "not a number", which is neither.
 */
export function compareVersions(first: string, second: string): number {
  const [a, b] = [readParts(first), readParts(second)];
  for (let index = 0; index < Math.max(a.length, b.length); index += 1) {
    const difference = (a[index] ?? 0) - (b[index] ?? 0);
    if (difference !== 0) return difference;
  }
  return 0;
}

/** A date that can't be read never blocks the app. */
const isAtOrAfter = (now: Date, date: string) => now.getTime() >= new Date(date).getTime();

/** What the installed version may do: go on, go on with a warning, or nothing before it is updated. */
export function evaluateForceUpdateState(
  entry: DeviceVersion | null,
  installed: string,
  now = new Date(),
): Exclude<ForceUpdateStatus, 'idle'> {
  // The entry comes from the content platform as it was written there.
  if (typeof entry?.version !== 'string' || !(compareVersions(installed, entry.version) < 0)) return 'ok';
  return isAtOrAfter(now, entry.dropDeadDate) ? 'blocked' : 'warn';
}
