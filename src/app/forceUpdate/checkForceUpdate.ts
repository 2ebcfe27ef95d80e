import { bundledAppConfig } from '@/content/appConfig/normalizeAppConfig';
import type { DeviceVersion } from '@/content/appConfig/types';
import { appPlatform, getAppVersion } from '@/platform/appInfo/appInfo';
import { isForceUpdateEnabled } from '@/services/environments/environments';
import {
  type ForceUpdateDebug,
  selectForceUpdateDebug,
  setForceUpdateResult,
  setLastCheckedAt,
} from '@/store/slices/forceUpdateSlice';
import type { AppStore } from '@/store/store';

import { evaluateForceUpdateState } from './evaluateForceUpdateState';

const presetDates = { past: '2000-01-01T00:00:00Z', future: '2099-01-01T00:00:00Z' };
const deviceName = appPlatform === 'iOS' ? 'IOS' : 'Android';

const findEntry = (versions: DeviceVersion[]) => versions.find((entry) => entry.deviceName === deviceName) ?? null;

export const getBuiltInEntry = () => findEntry(bundledAppConfig.deviceVersion);

function chooseEntry(versions: DeviceVersion[], debug: ForceUpdateDebug): DeviceVersion | null {
  const isBuiltIn = debug.aemResponseOverride === 'fallback' || versions.length === 0;
  const entry = isBuiltIn ? getBuiltInEntry() : findEntry(versions);
  if (!entry || !debug.dropDeadDatePreset) return entry;
  return { ...entry, dropDeadDate: presetDates[debug.dropDeadDatePreset] };
}

interface Inputs {
  environment: string;
  /** What the configuration demands of each platform. */
  versions: DeviceVersion[];
  /** Checks in every environment. */
  isForced?: boolean;
}

/** Compares the installed version with the configuration's and stores the result. */
export function checkForceUpdate(store: AppStore, { environment, isForced = false, versions }: Inputs): void {
  const debug = selectForceUpdateDebug(store.getState());
  const isEnabled = debug.enabledOverride ?? isForceUpdateEnabled(environment);
  if (!isEnabled && !isForced) return;

  const entry = chooseEntry(versions, debug);
  const installed = debug.mockVersion?.trim() || getAppVersion() || '0.0.0';
  store.dispatch(setForceUpdateResult({ status: evaluateForceUpdateState(entry, installed), config: entry }));
  // Second, because the warning takes this time as its identity: a new check shows a new warning.
  store.dispatch(setLastCheckedAt(Date.now()));
}
