import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import type { ValidateOtpRequest } from '@/services/member/phoneVerification';
import { QueryKeys } from '@/store/queryKeys';

import { checkPhoneCode, sendPhoneCode } from './phoneCodes';

export type PhoneVerificationStep = 'idle' | 'sending' | 'awaiting_otp' | 'validating' | 'success' | 'error';

interface Verification {
  step: PhoneVerificationStep;
  /** The code that was sent, and the token that it was sent with. */
  sent: { oobCode: string; mfaToken: string } | null;
  error: string | null;
}

const idle: Verification = { step: 'idle', sent: null, error: null };

type OtpFields = Omit<ValidateOtpRequest, 'oobCode' | 'mfaToken' | 'flow'>;

const explain = (failure: unknown): string => (failure instanceof Error && failure.message) || 'Unknown error';

/** Verifies a telephone number step by step: a code is sent, the member types it, the service checks it. */
export function usePhoneVerification() {
  const queryClient = useQueryClient();
  const [{ step, sent, error }, setVerification] = useState(idle);

  const sendVerification = async (phoneNumber: string, channel: string, mfaToken: string) => {
    setVerification({ step: 'sending', sent, error: null });
    try {
      const oobCode = await sendPhoneCode(phoneNumber, channel, mfaToken);
      setVerification({ step: 'awaiting_otp', sent: { oobCode, mfaToken }, error: null });
    } catch (failure) {
      setVerification({ step: 'error', sent, error: explain(failure) });
    }
  };

  const validateOtp = async (fields: OtpFields) => {
    if (!sent?.oobCode || !sent.mfaToken) {
      const problem = 'Missing verification context. Please resend the code.';
      setVerification({ step: 'error', sent, error: problem });
      return;
    }
    setVerification({ step: 'validating', sent, error: null });
    try {
      await checkPhoneCode({ ...fields, ...sent, flow: 'updateMfa' });
      setVerification({ ...idle, step: 'success' });
      void queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_MEMBER_PROFILE] });
    } catch (failure) {
      setVerification({ step: 'error', sent, error: explain(failure) }); // the next code may be right
    }
  };

  return {
    step,
    error,
    isSending: step === 'sending',
    isValidating: step === 'validating',
    sendVerification,
    validateOtp,
    reset: () => setVerification(idle),
  };
}
