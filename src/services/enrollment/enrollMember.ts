import type { AxiosRequestConfig } from 'axios';

import { buildServiceError, getZorServiceErrorMessage } from '../errors';
import { postJson } from '../http/jsonRequests';

export const enrollMemberEndpoint = '/ZORServices/loyalty/V4/member/enroll';

/**
 * Takes a message of the service for a failure, unlike the enrollment of the app's own form.
 * The app calls `enrollmentService.memberEnroll`.
 */
export async function enrollMember(record: object, options?: AxiosRequestConfig): Promise<unknown> {
  const answer = await postJson<unknown>(enrollMemberEndpoint, record, options);
  const message = getZorServiceErrorMessage(answer);
  if (message) throw buildServiceError(message, answer);
  return answer;
}
