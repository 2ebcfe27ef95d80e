import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { createEnrollmentFormSubmitEvent } from '@/analytics/events/enrollmentEvents';
import type { AnalyticsEvent } from '@/analytics/types';
import type { LegalCopyItem } from '@/content/types';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import { useLeavingGuard } from '@/navigation/useLeavingGuard';
import { showAlert } from '@/platform/alert/showAlert';
import type { MemberEnrollRequest, MemberEnrollResponse } from '@/services/enrollment/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { extractOptInType, resolvePersonalInformationProtectionOptIn } from '../consents/optIns';
import type { EnrollmentFormValues } from '../form/enrollmentForm';
import { mapEnrollmentFormToRequest } from './enrollmentRequest';
import { useMemberEnroll } from './useMemberEnroll';

interface Joining {
  /** As the guest has ticked them. */
  policies: readonly LegalCopyItem[];
  source: Partial<MemberEnrollRequest>;
  report: (event: AnalyticsEvent) => void;
  signIn: () => void;
}

function describeSubmission({ businessVerify, mfaMethod }: EnrollmentFormValues, policies: readonly LegalCopyItem[]) {
  const required = policies.filter(({ makeItRequired }) => makeItRequired);
  return createEnrollmentFormSubmitEvent({
    travelingForBusiness: businessVerify,
    acceptTerms: required.length > 0 && required.every(({ checkboxStatus }) => checkboxStatus),
    personalInformationProtectionOptIn: resolvePersonalInformationProtectionOptIn(policies),
    verifyAccountType: mfaMethod === 'phoneCall' ? 'Phone' : 'Text Message',
    optInType: extractOptInType(policies),
  });
}

/** What the page wants to know on which the new member proves the telephone number. */
const describeVerification = (answer: MemberEnrollResponse, { mfaMethod, phoneNumber }: EnrollmentFormValues) => ({
  mfaToken: answer.mfaToken,
  oobCode: answer.oobCode,
  authenticatorId: answer.authenticatorId,
  verificationMethod: mfaMethod === 'phoneCall' ? 'phone-call' : 'text-message',
  phoneLast4: phoneNumber.replaceAll(/\D/g, '').slice(-4),
});

/** Sends the form. Until the answer has come the screen stays: a guest who left might join twice. */
export function useJoin({ policies, source, report, signIn }: Joining) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const language = useAppSelector(selectLanguage);
  const { mutateAsync, isPending, reset, resetToast } = useMemberEnroll();
  const isRunning = useRef(false); // a second press may come before the next render
  const sent = useRef<{ body: MemberEnrollRequest; answer?: MemberEnrollResponse | null }>(undefined);
  useLeavingGuard(isPending);

  const askToSignIn = (isCorrected: boolean) => {
    console.warn('[Enrollment] Enrollment succeeded but no MFA tokens returned — cannot start 2FA flow');
    showAlert(t('enrollment.joined.title'), t(`enrollment.joined.${isCorrected ? 'earlierDetails' : 'message'}`), [
      { text: t('common.close'), style: 'cancel' },
      { text: t('common.signIn'), onPress: signIn },
    ]);
  };

  /**
   * Who comes back without having proved the number has an account already, and another order would be refused. The same
   * one leads to the code again, one with other details to the sign-in: the account has those of the first.
   */
  const enroll = async (body: MemberEnrollRequest) => {
    const earlier = sent.current?.body.userName === body.userName ? sent.current : undefined;
    const isCorrected = earlier !== undefined && JSON.stringify(earlier.body) !== JSON.stringify(body);
    if (earlier?.answer) return { answer: isCorrected ? null : earlier.answer, isCorrected };
    const answer = await mutateAsync({ language, body }).catch(() => undefined); // a toast has told why
    reset(); // the order holds the password
    sent.current = { body, answer };
    return { answer, isCorrected };
  };

  const join = async (values: EnrollmentFormValues) => {
    if (isRunning.current) return;
    isRunning.current = true;
    resetToast(); // of an earlier try
    report(describeSubmission(values, policies));
    const body = { ...mapEnrollmentFormToRequest(values, extractOptInType(policies), language), ...source };
    const { answer, isCorrected } = await enroll(body);
    isRunning.current = false;
    if (answer === undefined) return;
    if (answer?.mfaToken && answer.oobCode)
      navigation.navigate(Screens.MfaWebView, describeVerification(answer, values));
    else askToSignIn(answer === null && isCorrected);
  };

  return { join, isSubmitting: isPending };
}
