/*
 * Downloads the deep link configuration and settles which copy the app goes on with. The body
 * passes `readAnswer`, which checks its shape, and then `takeNewer`, which weighs it against the
 * copy in the query cache. Unusable answers and failed requests end in `fallBack`, so the query
 * still gets a configuration to store; a timeout is thrown instead.
 */
import { compareVersions } from '@/content/appConfig/compareVersions';
import { getAppConfigSnapshot } from '@/content/appConfig/getAppConfigSnapshot';
import { getBody } from '@/content/fetchers/request';
import { getIn, isRecord } from '@/content/records';
import { describeFailure } from '@/services/http/logFailure';
import { apiClient } from '@/services/http/registry';
import { queryClient } from '@/store/queryClient';

import { bundledConfig } from './bundledConfig';
import { deepLinkConfigQuery } from './getDeepLinkConfig';
import type { DeepLinkConfig } from './types';
import { validateDeepLinkConfig } from './validateDeepLinkConfig';

export const FETCH_TIMEOUT_MS = 30_000;

const DEFAULT_PATH = '/content/dam/zandoro/deep-linking-mobile-config.json';
const MEMBER = 'deep-linking-mobile-config';

/**
 * A cached copy that fails validation counts as none, so it can neither be kept nor outrank a
 * download.
 */
function getCachedConfig(): DeepLinkConfig | undefined {
  const cached = queryClient.getQueryData(deepLinkConfigQuery.queryKey);
  return validateDeepLinkConfig(cached).valid ? cached : undefined;
}

/** What is returned takes the cached copy's place: only where there is none may that be the built-in one. */
function fallBack(problem: string, end = '', ...details: unknown[]): DeepLinkConfig {
  const cached = getCachedConfig();
  const outcome = cached ? 'keeping cached version' : 'using bundled fallback';
  console.warn(`[DeepLink] ${problem}; ${outcome}${end}`, ...details);
  return cached ?? bundledConfig;
}

function readAnswer(body: unknown): DeepLinkConfig {
  if (!isRecord(body) || Object.keys(body).length === 0) return fallBack('Remote config response is empty');
  const config = getIn(body, MEMBER);
  if (!config) return fallBack(`Remote config missing expected key "${MEMBER}"`);
  const { valid, errors } = validateDeepLinkConfig(config);
  return valid ? takeNewer(config as DeepLinkConfig) : fallBack('Remote config failed validation', '. Errors:', errors);
}

function takeNewer(downloaded: DeepLinkConfig): DeepLinkConfig {
  const cached = getCachedConfig();
  // Only a download shown to be older loses: `1.3` against `1.4` compares as negative, and the
  // cached copy stays. Equal versions pass. The negated test also lets NaN through, which isn't
  // below zero, whereas `>= 0` would reject it.
  if (!cached || !(compareVersions(downloaded.version, cached.version) < 0)) return downloaded;
  console.warn(
    `[DeepLink] Downloaded config version "${downloaded.version}" is older than cached version "${cached.version}"; keeping cached version`,
  );
  return cached;
}

export const deepLinkService = {
  /** Fails only when no answer comes in time. */
  async fetchDeeplinkConfig(): Promise<DeepLinkConfig> {
    // With `||` an empty path leads to the default too, which `??` would let through.
    const path = getAppConfigSnapshot().deepLinkingConfigPath?.path || DEFAULT_PATH;
    const controller = new AbortController();
    const timer = setTimeout(() => controller.abort(), FETCH_TIMEOUT_MS);
    try {
      // The client's own limit is as long as this one, and must not come first.
      return readAnswer(await getBody(apiClient, path, { signal: controller.signal, timeout: 0 }));
    } catch (failure) {
      // The signal tells the two failures apart: if the timer hasn't aborted the request, the
      // failure is answered with a configuration at once.
      if (!controller.signal.aborted) return fallBack(`Config fetch failed from ${path}`, '', describeFailure(failure));
      const message = `[DeepLink] Config fetch timed out after ${FETCH_TIMEOUT_MS}ms from ${path}`;
      console.warn(message);
      // Throwing leaves the cached entry untouched and lets the query try once more.
      throw new Error(message, { cause: failure });
    } finally {
      // Runs after an answer as well, so no timer stays behind to abort a finished request.
      clearTimeout(timer);
    }
  },
};
