import { matchAemLocale } from './localeCodes';

/** The offered form of a stored language, or nothing when it is no longer offered. */
export function resolveStoredLanguagePreference(stored: string, offered: readonly string[]): string | undefined {
  if (!stored) return undefined;
  return offered.length > 0 ? matchAemLocale(stored, offered) : stored.trim();
}
