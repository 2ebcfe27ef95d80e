import { buildServiceError, getZorServiceErrorCode, getZorServiceErrorMessage, isHardErrorCode } from '../errors';

import type { BasicPropertyInfo } from './types';

const UNKNOWN_HOTEL = '392';

interface Answer {
  roomStays?: readonly { basicPropertyInfo?: Pick<BasicPropertyInfo, 'errorCode'> }[];
}

/**
 * While the reservation system is down, the service says so with a success status, of the whole answer or of each hotel
 * that it knows: nobody may take that for hotels without rooms. A single hotel may say so among others, and can't be
 * booked then.
 */
export function assertSystemUp(answer: Answer): void {
  const codes = (answer.roomStays ?? [])
    .map(({ basicPropertyInfo }) => basicPropertyInfo?.errorCode)
    .filter((code) => code !== UNKNOWN_HOTEL);
  const isDown =
    codes.length > 0 ? codes.every((code) => isHardErrorCode(code)) : isHardErrorCode(getZorServiceErrorCode(answer));
  if (isDown) throw buildServiceError(getZorServiceErrorMessage(answer), answer);
}
