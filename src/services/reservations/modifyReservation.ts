import type { AxiosRequestConfig } from 'axios';

import { asRecords, isRecord } from '@/content/records';

import { isConfirmation, nameStay, NO_CONFIRMATION, postForm } from './postForm';
import type { ConfirmedRoom, ModifyReservationRequest, ModifyReservationResponse } from './types';

export const modifyReservationEndpoint = '/TQRServices/services/booking/modifyReservation';

export class ModifyReservationError extends Error {
  override name = 'ModifyReservationError';

  constructor(
    message: string,
    readonly errorCode?: string,
    readonly errmsg?: string,
    /** The whole answer. */
    readonly data?: unknown,
  ) {
    super(message);
  }
}

/** Changes dates, party or rate of a booked stay. */
export async function modifyReservation(
  request: ModifyReservationRequest,
  options?: AxiosRequestConfig,
): Promise<ModifyReservationResponse> {
  const body = await postForm(modifyReservationEndpoint, request, options);
  if (isModifyReservationResponse(body)) {
    return {
      ...body,
      modify: nameStay(body.modify),
      roomDetails: asRecords<ConfirmedRoom>(body.roomDetails).map(nameStay),
    };
  }
  const errmsg = getTrimmed(body, 'errmsg');
  throw new ModifyReservationError(errmsg ?? NO_CONFIRMATION, getTrimmed(body, 'errorCode'), errmsg, body);
}

const isModifyReservationResponse = (body: unknown): body is ModifyReservationResponse =>
  isRecord(body) && isRecord(body.modify) && isConfirmation(body.modify.confirmation);

export function getTrimmed(body: unknown, field: string): string | undefined {
  const value = isRecord(body) ? body[field] : undefined;
  return (typeof value === 'string' && value.trim()) || undefined;
}
