import { buildServiceError, getZorServiceErrorCode, getZorServiceErrorMessage, isHardErrorCode } from '../errors';

import type { BasicPropertyInfo } from './types';

const UNKNOWN_HOTEL = '392';

type Stays = readonly { basicPropertyInfo?: Pick<BasicPropertyInfo, 'errorCode'> }[];

interface Answer {
  roomStays?: Stays;
}

/** Whether each hotel that the service knows says that the system has failed. */
function hasFailed(stays: Stays): boolean {
  const known = stays.filter(({ basicPropertyInfo }) => basicPropertyInfo?.errorCode !== UNKNOWN_HOTEL);
  return known.length > 0 && known.every(({ basicPropertyInfo }) => isHardErrorCode(basicPropertyInfo?.errorCode));
}

/**
 * While the reservation system is down, the service says so with a success status, of the whole answer or of each hotel:
 * nobody may take that for hotels without rooms. One hotel alone proves nothing: whoever has no rooms says the same.
 */
export function assertSystemUp(answer: Answer): void {
  const stays = answer.roomStays ?? [];
  const isDown =
    stays.length === 0 ? isHardErrorCode(getZorServiceErrorCode(answer)) : stays.length > 1 && hasFailed(stays);
  if (isDown) throw buildServiceError(getZorServiceErrorMessage(answer), answer);
}

const MINUTE_MS = 60_000;

/** What a hotel alone has said while the system may have been down is asked anew at the next look. */
export const getPricesStaleTime = (stays: Stays = []): number => (hasFailed(stays) ? 0 : 10 * MINUTE_MS);
