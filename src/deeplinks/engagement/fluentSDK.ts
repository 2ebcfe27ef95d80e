import type { AppConfig } from '@/content/appConfig/types';
import { advertising } from '@/platform/advertising/advertising';
import { settings } from '@/platform/settings/settings';

export interface FluentInitArgs {
  apiKey: string;
  referrer: string;
}

/** The app's own ids at the advertising partner; missing in a build without them. */
export const getFluentRuntimeEnv = (): { partnerId?: string; placementId?: string } => ({
  partnerId: settings.advertising.partnerId.trim() || undefined,
  placementId: settings.advertising.placementId.trim() || undefined,
});

/** `null` when the partner must not be started. */
export function deriveFluentInitArgs({ featureFlags, fluent }: AppConfig): FluentInitArgs | null {
  const { partnerId } = getFluentRuntimeEnv();
  const isWanted = featureFlags.enableFluent && fluent.referrerCode.trim() !== '';
  return isWanted && partnerId ? { apiKey: partnerId, referrer: fluent.referrerCode } : null;
}

let isReady = false;
let starting: Promise<void> | null = null;

/** Whether offers of the partner can be shown. */
export const isFluentInitialized = (): boolean => isReady;

/** Starts the partner unless that is under way or done. Never fails. */
export function initializeFluent(args: FluentInitArgs, onError?: (failure: unknown) => void): Promise<void> {
  const start = async () => {
    await advertising?.start(args);
    isReady = advertising !== null;
  };
  starting ??= start().catch((failure: unknown) => {
    starting = null;
    onError?.(failure);
  });
  return starting;
}

let hasTried = false;

/** The first configuration that a run of the app gets decides. */
export function startFluentOnce(config: AppConfig, onError: (failure: unknown) => void): void {
  if (hasTried) return;
  hasTried = true;
  const args = deriveFluentInitArgs(config);
  if (args) void initializeFluent(args, onError);
}
