import { type Ref, useImperativeHandle, useState } from 'react';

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
