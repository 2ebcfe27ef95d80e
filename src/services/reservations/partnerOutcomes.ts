/** What became of an extra that was ordered with a booking: a partner's membership or the paid subscription. */
export interface PartnerResult {
  skipped?: boolean;
  paymentStatus?: string;
  statusCode?: number;
  customErrorCode?: string;
}

export type CorviaSubscriptionResult = PartnerResult;

export interface CaesarsEnrollmentResult extends PartnerResult {
  enrollmentStatus?: string;
  customErrorMessage?: string;
}

export const CaesarsEnrollmentApiStatus = { Success: 'SUCCESS', Failed: 'FAILED' } as const;

export const CaesarsEnrollmentOutcome = {
  NotRequested: 'not_requested',
  Skipped: 'skipped',
  Success: 'success',
  Failed: 'failed',
} as const;
export type PartnerOutcome = (typeof CaesarsEnrollmentOutcome)[keyof typeof CaesarsEnrollmentOutcome];

const { NotRequested, Skipped, Success, Failed } = CaesarsEnrollmentOutcome;
const failedStatusCodes = [402, 502, 504];

const toStatus = (text?: string): string | undefined => text?.trim().toUpperCase();

const hasFailureSign = ({ statusCode = 0, customErrorCode }: PartnerResult): boolean =>
  failedStatusCodes.includes(statusCode) || Boolean(customErrorCode);

/** Any sign of a failure outweighs a success status. */
export function getCaesarsEnrollmentOutcome(
  result: CaesarsEnrollmentResult | null | undefined,
  isRequested: boolean,
): PartnerOutcome {
  if (!isRequested || !result) return NotRequested;
  if (result.skipped) return Skipped;
  const known: string[] = Object.values(CaesarsEnrollmentApiStatus);
  const status = [result.enrollmentStatus, result.paymentStatus]
    .map(toStatus)
    .find((text) => text && known.includes(text));
  return status === CaesarsEnrollmentApiStatus.Success && !hasFailureSign(result) ? Success : Failed;
}

/** Offered, not called yet. */
export const isCaesarsEnrollmentFailed = (
  result: CaesarsEnrollmentResult | null | undefined,
  isRequested: boolean,
): boolean => getCaesarsEnrollmentOutcome(result, isRequested) === Failed;

/** Offered, not called yet. */
export function resolveCaesarsEnrollmentErrorMessages(
  result: CaesarsEnrollmentResult | null | undefined,
  ...fallbacks: string[]
): string[] {
  const own = result?.customErrorMessage?.trim() || result?.customErrorCode?.trim();
  if (own) return [own];
  const usable = fallbacks.map((text) => text.trim()).filter(Boolean);
  return usable.length > 0 ? usable : ['Caesars Rewards enrollment failed'];
}

/** A payment that succeeded with status code 200, or without one, counts whatever else is said. */
export function getCorviaSubscriptionOutcome(result: CorviaSubscriptionResult | null | undefined): PartnerOutcome {
  if (!result) return NotRequested;
  if (result.skipped) return Skipped;
  const isPaid = toStatus(result.paymentStatus) === CaesarsEnrollmentApiStatus.Success;
  if (isPaid && (result.statusCode ?? 200) === 200) return Success;
  return isPaid && !hasFailureSign(result) ? Success : Failed;
}

/** Offered, not called yet. */
export const isCorviaSubscriptionPaymentFailed = (result: CorviaSubscriptionResult | null | undefined): boolean =>
  getCorviaSubscriptionOutcome(result) === Failed;

/** Nine digits and a letter. Offered, not called yet. */
export const isValidZrCorviaMemberNumber = (text?: string): boolean => /^\d{9}[a-z]$/i.test(text?.trim() ?? '');
