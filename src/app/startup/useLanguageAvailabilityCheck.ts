import { useEffect, useEffectEvent } from 'react';

import { useAemLanguageOptions } from '@/content/languageOptions';
import { isLocaleAvailable, matchAemLocale } from '@/content/localeCodes';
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
  const offered = availableLocales.join();

  const check = useEffectEvent(() => {
    const stored = language.trim();
    const fallback = localeUtils.resolveDefaultLanguage(localeUtils.getDeviceLocale(), availableLocales);
    const match = matchAemLocale(stored, availableLocales);
    if (!isResolved) dispatch(setLanguage(fallback));
    else if (match && match !== stored) dispatch(setLanguage(match));
    else if (!hasAlerted && !isLocaleAvailable(stored, availableLocales)) {
      hasAlerted = true;
      dispatch(setLanguage(fallback));
      showAlert(
        t('account.languageSettings.unavailableLanguageAlert.title'),
        t('account.languageSettings.unavailableLanguageAlert.message'),
      );
    }
  });

  useEffect(() => {
    if (isLoaded) check();
  }, [isLoaded, isResolved, language, offered]);
}
