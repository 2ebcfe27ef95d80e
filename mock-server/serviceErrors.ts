import type { SummaryRoomStay } from '@/services/availability/types';
import type { ZorServiceErrorResponse } from '@/services/errors';

import { type Fields, readList } from './request';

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

/** That of the booking and search services, whose words stand in `errmsg`: `errorMessage` holds the code. */
export const makeBookingError = (code: string, message: string) => ({
  status: 'Error',
  errmsg: `${message} `,
  statusCode: Number(code),
  errorCode: null,
  errorMessage: code,
  InternalErrorCode: code,
  InternalErrorMessage: message,
});

/** Of a reservation system that is down. */
const systemError = { code: '448', message: 'System error' };

/** A hotel that has no room says the same as each one while the reservation system is down. */
export const failHotel = (hotelCode: string): SummaryRoomStay => ({
  basicPropertyInfo: {
    hotelCode,
    brandCode: null,
    availabilityStatus: 'UnAvailable',
    errorMessage: systemError.message,
    errorCode: systemError.code,
  },
  roomRates: [],
});

/** What a service says while it, or one behind it, is down. */
export function describeBreakdown(path: string, fields: Fields): object {
  // The prices of many hotels have no error of their own: each hotel has one.
  if (path.endsWith('/summaryRetrieve')) return { roomStays: readList(fields, 'hotelCode').map(failHotel) };
  if (path.startsWith('/TQRServices/')) return makeBookingError(systemError.code, systemError.message);
  return makeServiceError('0500');
}
