/*
 * Keeps the language of the app and the one in the member's record in step. On a device without a
 * choice the record sets the store; a pick goes the other way, first to the record and then to the
 * store. In between it is held in pending, which is both what the dropdown shows and the lock
 * against a second save.
 */
import { useEffect, useState } from 'react';

import { createLanguageSelectionEvent } from '@/analytics/events/preferencesEvents';
import { dispatchEvent } from '@/analytics/useAnalytics';
import type { MemberProfile } from '@/auth/member/memberProfile';
import { MemberLeftError } from '@/auth/session/asMember';
import { useAemLanguageOptions } from '@/content/languageOptions';
import { resolveStoredLanguagePreference } from '@/content/resolveStoredLanguagePreference';
import { useLocale } from '@/content/useLocale';
import { showAlert } from '@/platform/alert/showAlert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { chooseLanguage, selectLanguage, selectLanguageChosen, setLanguage } from '@/store/slices/appSlice';

import { buildPreferenceRows, readPreference } from '../preferenceRows';
import { useUpdateMemberPreferences } from '../useUpdateMemberPreferences';

/** On a device where nobody has chosen a language yet, the app takes the one that the member once chose elsewhere. */
function useStoredLanguage({ preferences }: MemberProfile) {
  const dispatch = useAppDispatch();
  const isChosen = useAppSelector(selectLanguageChosen);
  const { availableLocales } = useAemLanguageOptions();
  const stored = resolveStoredLanguagePreference(readPreference(preferences, 'CP_LANG_PREF'), availableLocales);
  useEffect(() => {
    // A stored value that resolves only in a later render is still taken, because the effect runs
    // again when stored changes.
    if (!isChosen && stored) dispatch(setLanguage(stored));
  }, [dispatch, isChosen, stored]);
}

/** The app follows a choice once the company has taken it. */
export function useLanguagePreference(member: MemberProfile) {
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const language = useAppSelector(selectLanguage);
  const [pending, setPending] = useState<string>();
  const { updateMemberPreferences } = useUpdateMemberPreferences();
  useStoredLanguage(member);

  const changeLanguage = async (chosen: string) => {
    // Picks made during a save are dropped, not queued: with "en" in use and "de" pending, "fr"
    // does nothing.
    if (chosen === language || pending !== undefined) return;
    setPending(chosen);
    try {
      await updateMemberPreferences({
        getChanges: ({ preferences }) => ({
          preferences: buildPreferenceRows(preferences, { CP_LANG_PREF: chosen.trim() }),
        }),
      });
      // Reached only when the save went through: a failure jumps past both dispatches, so the
      // language stays and no event is sent.
      dispatch(chooseLanguage(chosen));
      dispatchEvent(createLanguageSelectionEvent({ preferredLanguage: chosen }));
    } catch (failure) {
      if (!(failure instanceof MemberLeftError))
        showAlert(t('preferences.error.title'), t('preferences.error.message'));
    }
    // Runs after a failure too, as the catch does not rethrow. Left set, it would block every
    // later pick.
    setPending(undefined);
  };
  return { shownLanguage: pending ?? language, changeLanguage };
}
