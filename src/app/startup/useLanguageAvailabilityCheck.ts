import { useEffect, useEffectEvent } from 'react';

import { createLanguageSelectionEvent } from '@/analytics/events/preferencesEvents';
import { dispatchEvent } from '@/analytics/useAnalytics';
import { useAemLanguageOptions } from '@/content/languageOptions';
import { DEFAULT_AEM_LOCALE, matchAemLocale } from '@/content/localeCodes';
import { localeUtils } from '@/content/localeUtils';
import { useLocale } from '@/content/useLocale';
import { showAlert } from '@/platform/alert/showAlert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectLanguage, selectLanguageResolved, setLanguage } from '@/store/slices/appSlice';

/** One alert for each run is enough. */
let hasAlerted = false;

/**
 * Gives a first launch the device's language, and later ones the form in which the content platform offers theirs. A list
 * that could not be had says nothing about any language, so the stored one stays.
 */
export function useLanguageAvailabilityCheck(): void {
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const language = useAppSelector(selectLanguage);
  const isResolved = useAppSelector(selectLanguageResolved);
  const { availableLocales, isLoaded } = useAemLanguageOptions();
  const offered = availableLocales.join(); // a text, because the list is a new one each time

  const announceLoss = useEffectEvent((preferredLanguage: string) => {
    hasAlerted = true;
    dispatchEvent(createLanguageSelectionEvent({ preferredLanguage }));
    showAlert(
      t('account.languageSettings.unavailableLanguageAlert.title'),
      t('account.languageSettings.unavailableLanguageAlert.message'),
    );
  });

  useEffect(() => {
    if (!isLoaded) return;
    const locales = offered ? offered.split(',') : [DEFAULT_AEM_LOCALE];
    const match = isResolved ? matchAemLocale(language, locales) : undefined;
    if (match === language || (!match && isResolved && hasAlerted)) return;
    const next = match ?? localeUtils.resolveDefaultLanguage(localeUtils.getDeviceLocale(), locales);
    dispatch(setLanguage(next));
    if (!match && isResolved) announceLoss(next);
  }, [dispatch, isLoaded, isResolved, language, offered]);
}
