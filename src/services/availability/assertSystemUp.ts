import { buildServiceError, getZorServiceErrorCode, getZorServiceErrorMessage, isHardErrorCode } from '../errors';

import type { BasicPropertyInfo } from './types';

const UNKNOWN_HOTEL = '392';

type Stays = readonly { basicPropertyInfo?: Pick<BasicPropertyInfo, 'errorCode'> }[];

interface Answer {
  roomStays?: Stays;
}

/** Whether each hotel that the service knows says that the system has failed. Hotels without rooms may say so too. */
export function soundsDown(stays: Stays = []): boolean {
  const known = stays.filter(({ basicPropertyInfo }) => basicPropertyInfo?.errorCode !== UNKNOWN_HOTEL);
  return known.length > 0 && known.every(({ basicPropertyInfo }) => isHardErrorCode(basicPropertyInfo?.errorCode));
}

/**
 * While the reservation system is down, the service says so with a success status, of the whole answer or of each hotel:
 * nobody may take that for hotels without rooms. One hotel alone proves nothing.
 */
export function assertSystemUp(answer: Answer): void {
  const stays = answer.roomStays ?? [];
  const isDown =
    stays.length === 0 ? isHardErrorCode(getZorServiceErrorCode(answer)) : stays.length > 1 && soundsDown(stays);
  if (isDown) throw buildServiceError(getZorServiceErrorMessage(answer), answer);
}
