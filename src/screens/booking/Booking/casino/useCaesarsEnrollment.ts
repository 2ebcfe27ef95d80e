import { type Ref, useImperativeHandle, useState } from 'react';

import { useAuthState } from '@/auth/useAuthState';
import type { CaesarsSubmission } from '@/booking/confirming/buildConfirmationParams';

import {
  buildCaesarsEnrollmentSubmissionPayload,
  type CaesarsDobError,
  formatCaesarsDateOfBirth,
  MISSOURI_STATE_CODE,
  validateCaesarsDateOfBirth,
} from './caesarsEnrollment';

export interface CaesarsRewardsEnrollmentCardHandle {
  /** Shows what is wrong with the date. */
  triggerSubmitValidation: () => void;
  /** The same, and what goes with the order. Never holds the order back. */
  getSubmissionPayload: () => CaesarsSubmission | null;
}

/** What the guest enters to join the casino partner's programme. It is kept nowhere else. */
export function useCaesarsEnrollment(
  stateProvince: string | undefined,
  ref: Ref<CaesarsRewardsEnrollmentCardHandle> | undefined,
) {
  const [hasConsent, setHasConsent] = useState(false);
  const [dateOfBirth, setDateOfBirth] = useState('');
  const [error, setError] = useState<CaesarsDobError | null>(null);
  const memberNumber = useAuthState().user?.membership_number;
  const [typist, setTypist] = useState(memberNumber);
  // A guest may sign in on the way, and a member again. Somebody else's birthday joins nobody.
  if (memberNumber && memberNumber !== typist) {
    setTypist(memberNumber);
    if (typist) {
      setHasConsent(false);
      setDateOfBirth('');
      setError(null);
    }
  }
  const isBlocked = stateProvince === MISSOURI_STATE_CODE;
  const validate = () => setError(validateCaesarsDateOfBirth(dateOfBirth));

  const triggerSubmitValidation = () => {
    if (hasConsent && !isBlocked) validate();
  };
  useImperativeHandle(ref, () => ({
    triggerSubmitValidation,
    getSubmissionPayload: () => {
      triggerSubmitValidation();
      return buildCaesarsEnrollmentSubmissionPayload({ consentChecked: hasConsent, dateOfBirth, stateProvince });
    },
  }));

  return {
    isBlocked,
    hasConsent,
    dateOfBirth,
    error,
    validate,
    toggleConsent: () => {
      setHasConsent(!hasConsent);
      setDateOfBirth('');
      setError(null);
    },
    changeDateOfBirth: (text: string) => {
      const masked = formatCaesarsDateOfBirth(text);
      setDateOfBirth(masked);
      setError(masked.length < 10 ? null : validateCaesarsDateOfBirth(masked));
    },
  };
}
