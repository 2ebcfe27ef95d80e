import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useEffect, useRef } from 'react';

import { dispatchEvent } from '@/analytics/useAnalytics';
import { findSmsConsents, type MemberProfile } from '@/auth/member/memberProfile';
import { useCredentials } from '@/auth/useCredentials';
import { useLocale } from '@/content/useLocale';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectPhoneToOptOut, setPhoneToOptOut } from '@/store/slices/loyaltySlice';

import { buildSavePayload, isOptOutDue } from './form/buildSavePayload';
import type { ProfileFormValues } from './form/profileForm';
import { useProfileAnalytics } from './form/useProfileAnalytics';
import { useProfileForm } from './form/useProfileForm';
import { createProfileButtonClickEvent, createProfileLinkClickEvent } from './profileEvents';
import { useProfileSaveOrchestrator } from './saving/useProfileSaveOrchestrator';

/** A number that was stored without its owner having been taken off the list for text messages. */
function usePhoneToOptOut({ preferences }: MemberProfile): string {
  const dispatch = useAppDispatch();
  const phoneToOptOut = useAppSelector(selectPhoneToOptOut);
  // Whoever gets none any more may allow them anew, and is then not to be taken off again.
  const isSettled = phoneToOptOut !== '' && findSmsConsents(preferences).length === 0;
  useEffect(() => {
    if (isSettled) dispatch(setPhoneToOptOut(''));
  }, [dispatch, isSettled]);
  return phoneToOptOut;
}

export function useProfileEditor(member: MemberProfile) {
  const { t } = useLocale();
  const { user } = useCredentials();
  const changeNameRef = useRef<BottomSheetModal>(null);
  const phoneToOptOut = usePhoneToOptOut(member);
  const { methods, isDirty, problem, getFilled, markSaved } = useProfileForm(member);
  const { executeSave, ...saving } = useProfileSaveOrchestrator({ user, t });
  useProfileAnalytics(methods);

  const submit = async (values: ProfileFormValues) => {
    dispatchEvent(createProfileButtonClickEvent('Save Changes'));
    const typed = methods.getValues();
    const filled = getFilled();
    const outcome = await executeSave((profile = member) =>
      buildSavePayload({ values, filled, profile, phoneToOptOut }),
    );
    const { phoneNumber, phoneCountryCode, phoneType } = typed;
    if (outcome?.isProfileSaved) markSaved(typed, filled);
    else if (outcome?.isPhoneSaved) markSaved({ ...filled, phoneNumber, phoneCountryCode, phoneType }, filled);
  };

  return {
    ...saving,
    methods,
    problem,
    canSave: isDirty || isOptOutDue({ profile: member, phoneToOptOut }),
    save: () => void methods.handleSubmit(submit)(),
    changeNameRef,
    explainNameChange: () => {
      dispatchEvent(createProfileLinkClickEvent('Change Name'));
      changeNameRef.current?.present();
    },
    reportPrivacyNotice: () => dispatchEvent(createProfileLinkClickEvent('Privacy Notice')),
  };
}
