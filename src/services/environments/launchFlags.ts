import { getLaunchArguments } from '@/platform/launchArguments/launchArguments';

import { getAppFlavor } from './flavor';

/** An automation run passes these when it starts the app. A device that can't tell them counts as started without. */
function readArgument(name: 'isE2E' | 'skipSplash' | 'e2eDeepLink' | 'e2eMockEmail'): unknown {
  try {
    return getLaunchArguments()[name];
  } catch {
    return undefined;
  }
}

const offTexts = ['', 'false', '0'];

const isOn = (value: unknown): boolean =>
  typeof value === 'string' ? !offTexts.includes(value.trim().toLowerCase()) : Boolean(value);

const toText = (value: unknown): string | null => (typeof value === 'string' && value ? value : null);

export const isE2ETest = (): boolean => isOn(readArgument('isE2E'));

/** The app then opens at its tabs. */
export const shouldSkipSplash = (): boolean => isOn(readArgument('skipSplash'));

/** A link to take for the one that opened the app. */
export const getE2EDeepLink = (): string | null => toText(readArgument('e2eDeepLink'));

/** A member to sign in at the start. Only the local hotel company gives tokens for a mere address. */
export const getE2EMockEmail = (): string | null =>
  getAppFlavor().variant === 'mock' ? toText(readArgument('e2eMockEmail')) : null;

export const isTest = isE2ETest();
