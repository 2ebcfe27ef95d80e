/*
 * Collects build and device facts for display, once for each mounted component. Reads that may
 * throw or yield nothing go through safeSync, so that one bad value can't cost the whole list.
 */
import { useState } from 'react';

import * as device from '@/platform/appInfo/appInfo';
import { appFlavor } from '@/services/environments/flavor';

import { environmentScreenSections } from '../environmentScreenSections';

export interface DevInfoEntry {
  label: string;
  value: string;
}

/** A device that doesn't know a value, or fails to tell it, shows a dash. */
function safeSync(read: () => string | null): string {
  try {
    const value = read();
    // Trimming only decides whether there is something to show: ' ' becomes a dash, but ' 5508 '
    // would be returned with its spaces.
    return value?.trim() ? value : '—';
  } catch {
    return '—';
  }
}

const getDevInfoEntries = (): DevInfoEntry[] =>
  environmentScreenSections.deviceBuildInfo
    ? [
        { label: 'Build number', value: safeSync(device.getBuildNumber) },
        { label: 'Native version', value: safeSync(device.getAppVersion) },
        { label: 'Variant', value: appFlavor.variant },
        { label: 'Flavor', value: appFlavor.name },
        { label: 'Platform', value: device.platformName },
        { label: 'OS version', value: safeSync(() => device.getDeviceInfo().osVersion) },
        { label: 'Device model', value: safeSync(() => device.getDeviceInfo().model) },
        { label: 'Manufacturer', value: safeSync(device.getManufacturer) },
      ]
    : [];

/**
 * The function is passed, not called, so React runs it on the first render only and later renders
 * reuse the same array.
 */
export const useDevInfo = (): DevInfoEntry[] => useState(getDevInfoEntries)[0];
