/*
 * Finds the display name of a language among the options and reports a saved choice under that
 * name. Codes are compared through `aemLocaleKey` on both sides, so the two may be spelt
 * differently.
 */
import { createLanguageSelectionEvent } from '@/analytics/events/preferencesEvents';
import type { useAnalytics } from '@/analytics/useAnalytics';
import type { LanguageOption } from '@/content/languageOptions';
import { aemLocaleKey } from '@/content/localeCodes';

/** The language as the list names it; without such a name its code. */
export const getSelectedLanguageLabel = (language: string, options: readonly LanguageOption[]): string =>
  options.find(({ value }) => aemLocaleKey(value) === aemLocaleKey(language))?.label ?? language;

export function dispatchLanguageSettingsSaveEvent(
  language: string,
  options: readonly LanguageOption[],
  dispatchEvent: ReturnType<typeof useAnalytics>['dispatchEvent'],
): void {
  // With no matching option the report carries the language code itself, so a save is still
  // reported before the list has come.
  dispatchEvent(createLanguageSelectionEvent({ preferredLanguage: getSelectedLanguageLabel(language, options) }));
}
