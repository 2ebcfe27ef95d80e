import { compareVersions } from '@/content/appConfig/compareVersions';
import type { DeviceVersion } from '@/content/appConfig/types';
import type { ForceUpdateStatus } from '@/store/slices/forceUpdateSlice';

/** A date that is missing or can't be read never blocks the app. */
const isAtOrAfter = (now: Date, date: unknown) => typeof date === 'string' && now.getTime() >= Date.parse(date);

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
