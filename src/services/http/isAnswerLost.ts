import { isAxiosError } from 'axios';

import { getRefusal } from '../errors';

/** Whether all may have been done as asked, also when a gateway has spoken in the service's place. */
export const isAnswerLost = (failure: unknown): boolean =>
  getRefusal(failure) === undefined && !(isAxiosError(failure) && failure.response && failure.response.status < 500);
