import { isEmpty } from './isEmpty';
import { MemberChannel } from './constants';

/** Tells the services in which language, from where and by which device a request is made. */
export interface LogLocale {
  language?: string;
  channel: string;
  /** Milliseconds since 1970. */
  timestamp: number;
  platform?: string;
  /** The device's id. */
  seed: string;
  serviceVersion: string;
  pageHashCode?: string;
}

interface LogLocaleInput {
  language?: string;
  channel?: string;
  platform?: string;
  seed?: string;
  timestamp?: number;
  existingLogLocale?: Partial<LogLocale>;
}

export function normalizeMobilePlatform(value?: string): 'ios' | 'android' | undefined {
  const platform = value?.trim().toLowerCase();
  return platform === 'ios' || platform === 'android' ? platform : undefined;
}

/** The services read the fields in this order. */
export function buildLogLocale(input: LogLocaleInput = {}): LogLocale {
  const { timestamp = Date.now(), existingLogLocale: existing = {} } = input;
  const language = input.language ?? existing.language;
  const platform = normalizeMobilePlatform(input.platform) ?? normalizeMobilePlatform(existing.platform);
  const seed = [input.seed, existing.seed].find((text) => !isEmpty(text))?.trim() ?? String(timestamp);
  const channel = platform ? MemberChannel.MOBILE : (input.channel ?? existing.channel ?? MemberChannel.RESPONSIVE);
  return {
    ...(language && { language }),
    channel,
    timestamp,
    ...(platform && { platform }),
    seed,
    serviceVersion: existing.serviceVersion ?? '1.0',
    ...(existing.pageHashCode && { pageHashCode: existing.pageHashCode }),
  };
}
