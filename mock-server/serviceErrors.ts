import type { ZorServiceErrorResponse } from '@/services/errors';

const messages = {
  '0001': 'This field is required.',
  '0500': 'Something went wrong on our side.',
  '1007': 'You are already registered for this offer.',
  '1008': 'This offer code is not valid.',
  '1009': 'This offer has ended.',
  '1010': 'This offer is not open to your account.',
  '1020': 'Not enough points.',
  '392': 'Invalid hotel code',
  '401': 'Unauthorized',
  '425': 'No match found',
} as const;

export type ServiceErrorCode = keyof typeof messages;

/** The error body of the loyalty and availability services. It may come with any HTTP status, success included. */
export const makeServiceError = (
  code: ServiceErrorCode,
  message: string = messages[code],
): Required<ZorServiceErrorResponse> => ({
  Status: 'Error',
  ErrorCode: code,
  ErrorMessage: message,
  InternalErrorCode: code,
  InternalErrorMessage: message,
  Source: 'local company',
});
