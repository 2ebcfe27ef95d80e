/*
 * Posts a points transfer and turns the service's refusals into errors with a readable text. A
 * refusal may come with a rejected request or inside a resolved one, so transferPoints passes both
 * bodies to explainTransfer. That function returns an error or undefined and leaves the throwing
 * to its caller.
 */
import type { AxiosRequestConfig } from 'axios';

import {
  buildServiceError,
  getResponseBody,
  getZorServiceErrorCode,
  getZorServiceErrorMessage,
  isZorServiceErrorResponse,
} from '../errors';
import { getHeaders } from '../http/jsonRequests';
import { apiClient } from '../http/registry';

export const transferPointsEndpoint = '/ZORServices/loyalty/V4/member/partnerRedeem';

/**
 * The codes are strings because their leading zeros count: "0006" is found, "6" is not.
 */
const messages = new Map<string | undefined, string>([
  ['0001', 'This field is required.'],
  ['0006', "We're sorry, the code entered is not valid. Please try again."],
  ['0083', 'Please fill out all fields to continue.'],
  ['1020', "We're sorry, you don't have enough points for redemption. Please check your balance and try again."],
  ['1039', 'This fee option is currently unavailable'],
  ['1100', 'This account number is already associated with another member'],
  ['1101', "We're unable to find this account number. Please try again or contact Member Services."],
  ['1277', "We're sorry, you've reached the transfer limit and cannot transfer any additional points this year."],
]);

export const getMappedTransferPointsErrorMessage = (body: unknown): string | undefined =>
  messages.get(getZorServiceErrorCode(body));

/** Moves points to a partner's programme. Offered, not called yet. */
export async function transferPoints(transfer: object, options?: AxiosRequestConfig): Promise<unknown> {
  const headers = { 'Content-Type': 'application/json', ...getHeaders(options) };
  const { data } = await apiClient
    .post<unknown>(transferPointsEndpoint, transfer, { ...options, headers })
    .catch((failure: unknown) => {
      // A failure whose body is no service error, such as a lost connection, gives undefined here
      // and is rethrown as it was.
      throw explainTransfer(getResponseBody(failure), failure) ?? failure;
    });
  const error = explainTransfer(data);
  if (error) throw error;
  return data;
}

function explainTransfer(body: unknown, cause?: unknown): Error | undefined {
  if (!isZorServiceErrorResponse(body)) return undefined;
  // The table's text goes before the service's own. "1020" gives the text about too few points, an
  // unlisted code gives the service's message, and the general text serves when both are lacking.
  const message = getMappedTransferPointsErrorMessage(body) ?? getZorServiceErrorMessage(body);
  return buildServiceError(message ?? 'Something went wrong. Please try again later.', body, cause);
}
