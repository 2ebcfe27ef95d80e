import { assertAccepted, buildServiceError } from '@/services/errors';
import { loyaltyService } from '@/services/loyaltyService';
import type { ValidateOtpRequest } from '@/services/member/phoneVerification';

/** Has a code sent to a telephone number. Gives what the service wants back together with the code. */
export async function sendPhoneCode(phoneNumber: string, channel: string, mfaToken: string): Promise<string> {
  const request = { authenticatorTypes: ['oob'], oobChannels: [channel], phoneNumber };
  const answer = assertAccepted(await loyaltyService.sendPhoneVerification(request, mfaToken));
  if (!answer.oobCode) throw buildServiceError('', answer);
  return answer.oobCode;
}

/** Stores the number if the code is right. The service refuses with a success status: that fails too. */
export async function checkPhoneCode(request: ValidateOtpRequest): Promise<void> {
  assertAccepted(await loyaltyService.validatePhoneOtp(request));
}
