import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';

import { parseMemberProfile } from '@/auth/member/memberProfile';
import { useReadMemberRecord } from '@/auth/member/useReadMemberRecord';
import { useUpdateMemberProfile } from '@/auth/member/useUpdateMemberProfile';
import { useFetchMFAToken } from '@/auth/phoneVerification/useFetchMFAToken';
import { MemberLeftError } from '@/auth/session/asMember';
import type { Translate } from '@/content/useLocale';
import { useLeavingGuard } from '@/navigation/useLeavingGuard';
import { showAlert } from '@/platform/alert/showAlert';
import { getRefusal } from '@/services/errors';
import { QueryKeys } from '@/store/queryKeys';
import type { IdentityClaims } from '@/store/slices/authSlice';

import { type BuildSaveOrder, type ProfileSaveState, runSave, type SaveOutcome } from './saveJourney';

/** Says what was saved and what wasn't. Who gave up knows that nothing was. */
function tellOutcome({ isPhoneSaved, isProfileSaved, failure }: SaveOutcome, t: Translate): void {
  const tell = (title: string, message: string) =>
    showAlert(t(`profile.${title}`), message, [{ text: t('common.ok') }]);
  if (failure !== undefined) {
    const saved = isPhoneSaved ? `${t('profile.phoneOnlySuccessMessage')}\n\n` : '';
    tell('errorTitle', saved + (getRefusal(failure) || t('profile.errorMessage')));
  } else if (isPhoneSaved || isProfileSaved) {
    const part = isPhoneSaved ? (isProfileSaved ? 'profileAndPhone' : 'phoneOnly') : 'profileOnly';
    tell('successTitle', t(`profile.${part}SuccessMessage`));
  }
}

/** The sheet that asks for the code, as a question with an answer. */
function useCodeQuestion() {
  const otpBottomSheetRef = useRef<BottomSheetModal>(null);
  const answerPending = useRef<(code?: string) => void>(undefined);
  const answer = (code?: string) => {
    answerPending.current?.(code);
    answerPending.current = undefined;
  };
  return {
    otpBottomSheetRef,
    askForCode: () =>
      new Promise<string | undefined>((resolve) => {
        answerPending.current = resolve;
        otpBottomSheetRef.current?.present();
      }),
    onOtpSubmit: (code: string) => {
      answer(code);
      otpBottomSheetRef.current?.dismiss();
    },
    /** The sheet has gone, also after a code: then the question is answered already. */
    onOtpCancel: () => answer(),
  };
}

/** Saves a profile, one at a time. A new telephone number is proved with a code first. */
export function useProfileSaveOrchestrator({ user, t }: { user: IdentityClaims | undefined; t: Translate }) {
  const [state, setState] = useState<ProfileSaveState>('idle');
  const isRunning = useRef(false); // a second press may come before the next render
  const { askForCode, ...sheet } = useCodeQuestion();
  const { fetchMFAToken } = useFetchMFAToken();
  const { updateProfileAsync } = useUpdateMemberProfile();
  const readRecord = useReadMemberRecord();
  const queryClient = useQueryClient();

  const showLoader = state === 'sending_otp' || state === 'validating_otp' || state === 'updating_profile';
  useLeavingGuard(showLoader);

  /** Nothing when the member has left meanwhile. */
  const executeSave = async (buildOrder: BuildSaveOrder): Promise<SaveOutcome | undefined> => {
    if (isRunning.current) return undefined;
    isRunning.current = true;
    const memberIdentifier = user?.membership_number ?? '';
    const outcome = await runSave(buildOrder, {
      memberIdentifier,
      oktaIdentifier: user?.sub ?? '',
      setState,
      fetchMFAToken,
      askForCode,
      readProfile: async () => parseMemberProfile(await readRecord(memberIdentifier)),
      updateProfile: updateProfileAsync,
    });
    isRunning.current = false;
    setState('idle');
    if (outcome.failure instanceof MemberLeftError) return undefined;
    // A failed request may have been carried out all the same.
    const isUnsure = outcome.failure !== undefined || (outcome.isPhoneSaved && !outcome.isProfileSaved);
    if (isUnsure) void queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_MEMBER_PROFILE] });
    tellOutcome(outcome, t);
    return outcome;
  };

  return {
    executeSave,
    showLoader,
    isBusy: state !== 'idle',
    ...sheet,
  };
}
