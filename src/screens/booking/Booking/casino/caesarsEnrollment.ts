import type { CaesarsSubmission } from '@/booking/confirming/buildConfirmationParams';
import { maskText } from '@/components/forms/masks/masks';
import { DateUtils } from '@/content/dates/DateUtils';

export const MINIMUM_ENROLLMENT_AGE = 21;
/** Its law forbids to join online. */
export const MISSOURI_STATE_CODE = 'MO';

export type CaesarsDobError = 'invalidDate' | 'underage';

export const formatCaesarsDateOfBirth = (text: string): string => maskText(text, '00/00/0000');

export function validateCaesarsDateOfBirth(text: string, now = new Date()): CaesarsDobError | null {
  if (!/^\d{2}\/\d{2}\/\d{4}$/.test(text)) return 'invalidDate';
  const birth = DateUtils.fromFormat(text, 'MM/dd/yyyy');
  // Also what is no day of the calendar, which compares with nothing.
  if (!(birth.getTime() <= now.getTime())) return 'invalidDate';
  return DateUtils.diff(birth, now).years < MINIMUM_ENROLLMENT_AGE ? 'underage' : null;
}

interface CaesarsEnrollment {
  consentChecked: boolean;
  /** "MM/dd/yyyy". */
  dateOfBirth: string;
  stateProvince?: string;
}

/** What goes with the order; nothing unless the guest may join and wants to. */
export function buildCaesarsEnrollmentSubmissionPayload({
  consentChecked,
  dateOfBirth,
  stateProvince,
}: CaesarsEnrollment): CaesarsSubmission | null {
  const canJoin = consentChecked && stateProvince !== MISSOURI_STATE_CODE;
  return canJoin && !validateCaesarsDateOfBirth(dateOfBirth) ? { caesarsEnrollFlag: true, dateOfBirth } : null;
}
