/*
 * Holds the state of the marketing sheet and turns its ticks into a save. Opening copies the saved
 * consents into before and choices; a toggle changes choices alone, and the difference between the
 * two decides what is sent and whether Apply is enabled. Applying waits for the save before it
 * touches the store or sends the event.
 */
import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';

import { createMarketingPreferencesApplyEvent } from '@/analytics/events/preferencesEvents';
import { dispatchEvent } from '@/analytics/useAnalytics';
import type { MemberProfile } from '@/auth/member/memberProfile';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { setPhoneToOptOut } from '@/store/slices/loyaltySlice';

import { buildPreferenceRows } from '../preferenceRows';
import { useUpdateMemberPreferences } from '../useUpdateMemberPreferences';
import { type Consent, consentCodes, consentNames, type Consents, readConsents } from './consents';
import { useSheetVisits } from './useSheetVisits';

/**
 * An empty list gives undefined as a missing one does, so no empty list is passed on.
 */
const takeFirst = <Row>(rows: readonly Row[] | null | undefined): Row[] | undefined =>
  rows?.length ? rows.slice(0, 1) : undefined;

/**
 * The event has more flags than the sheet has consents: subscribeMarketing alone fills four of
 * them.
 */
const createApplyEvent = ({ subscribeMarketing, subscribeThirdParty, subscribeSms }: Consents) =>
  createMarketingPreferencesApplyEvent({
    optIn: {
      email: subscribeMarketing,
      aboutMyStay: subscribeMarketing,
      brandOffers: subscribeThirdParty,
      zandoroOffers: subscribeMarketing,
      zandoroRewards: subscribeMarketing,
      sms: subscribeSms,
    },
  });

export function useMarketingPreferences({ preferences, homeAddress }: MemberProfile) {
  const dispatch = useAppDispatch();
  const sheetRef = useRef<BottomSheetModal>(null);
  const language = useAppSelector(selectLanguage);
  const saved = readConsents(preferences);
  // before stays as it was at the opening, so a record that is reloaded meanwhile does not make an
  // untouched consent count as changed.
  const [{ before, choices }, setEdited] = useState({ before: saved, choices: saved });
  const { updateMemberPreferences } = useUpdateMemberPreferences();
  const visits = useSheetVisits(sheetRef);
  // Who gets them can end them wherever that is, and take that back for as long as the screen is open.
  const [hasAllowedSms, setHasAllowedSms] = useState(saved.subscribeSms);
  // Set during the render, so the condition is needed to stop it from repeating. It is not set
  // back to false, which keeps the option in view after a withdrawal.
  if (saved.subscribeSms && !hasAllowedSms) setHasAllowedSms(true);
  const isSmsOffered = homeAddress?.countryCode === 'US' || hasAllowedSms;
  const touched = consentNames.filter((name) => choices[name] !== before[name]);

  const choose = (chosen: Partial<Consents>) => setEdited({ before, choices: { ...choices, ...chosen } });

  /** Only what the member has touched: a consent may have been withdrawn elsewhere since the record was loaded. */
  const apply = async () => {
    // With only the text messages unticked this is { CP_ZR_SMS: 'false' }. The values are strings
    // because hasConsented compares with 'true'.
    const changed = Object.fromEntries(touched.map((name) => [consentCodes[name], String(choices[name])]));
    await updateMemberPreferences({
      getChanges: ({ firstName, lastName, emails, phones, ...record }) => ({
        preferences: buildPreferenceRows(record.preferences, changed),
        firstName,
        lastName,
        emails: takeFirst(emails),
        phones: takeFirst(phones),
      }),
      language,
    });
    // Said of the number that the member has now: no save of the profile takes it back.
    if (touched.includes('subscribeSms')) dispatch(setPhoneToOptOut(''));
    dispatchEvent(createApplyEvent(choices));
  };

  return {
    saved,
    edit: () => {
      // Starts each visit from the record, which discards ticks left from a visit that ended
      // without Apply.
      setEdited({ before: saved, choices: saved });
      visits.open();
    },
    sheet: {
      ref: sheetRef,
      onClose: visits.onClose,
      choices,
      isSmsOffered,
      isApplyDisabled: touched.length === 0,
      onApply: apply,
      onToggle: (name: Consent) => choose({ [name]: !choices[name] }),
      // Clears in a single call, because choose merges into the choices of the current render and
      // a second call would undo the first.
      onClearAll: () =>
        choose({ subscribeMarketing: false, subscribeThirdParty: false, ...(isSmsOffered && { subscribeSms: false }) }),
    },
  };
}
