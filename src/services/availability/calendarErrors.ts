import {
  getResponseBody,
  getZorServiceErrorCode,
  isHardErrorCode,
  isZorServiceErrorResponse,
  type ZorServiceErrorResponse,
} from '../errors';

type StructuredError = Required<ZorServiceErrorResponse>;

export const isStructuredError = (body: unknown): body is ZorServiceErrorResponse =>
  isZorServiceErrorResponse(body) && 'ErrorCode' in body;

export function normalizeStructuredError(body: ZorServiceErrorResponse): StructuredError {
  const { Status, ErrorCode = '' } = body;
  return {
    Status,
    ErrorCode,
    ErrorMessage: body.ErrorMessage ?? 'Unknown error occurred',
    InternalErrorCode: body.InternalErrorCode ?? ErrorCode,
    InternalErrorMessage: body.InternalErrorMessage ?? '',
    Source: body.Source ?? '',
  };
}

/** The service's own error in the answer that a failure carries. */
export function extractStructuredApiError(failure: unknown): StructuredError | undefined {
  const body = getResponseBody(failure);
  return isStructuredError(body) ? normalizeStructuredError(body) : undefined;
}

export class CalendarRetrieveApiError extends Error {
  override name = 'CalendarRetrieveApiError';

  constructor(readonly details: StructuredError) {
    super(details.ErrorMessage);
  }

  /** A hard error blocks the calendar; a soft one only says that the special rate doesn't apply. */
  isHardError(): boolean {
    return isHardErrorCode(getZorServiceErrorCode(this.details));
  }
}

export class CalendarRetrieveMalformedResponseError extends Error {
  override name = 'CalendarRetrieveMalformedResponseError';

  constructor(readonly contentType?: string) {
    const kind = contentType ? ` (content-type: ${contentType})` : '';
    super(`calendarRetrieve returned a 2xx body that is not calendar data${kind}`);
  }
}

/** Of the errors of several calendar requests, the one to show: a soft one before a hard one. */
export function pickCalendarRetrieveError(errors: readonly unknown[]): unknown {
  const present = errors.filter((error) => error !== undefined && error !== null);
  return present.find(isSoftCalendarError) ?? present[0];
}

/** Prices at the rate that was asked for don't exist; others may. */
export const isSoftCalendarError = (error: unknown): boolean =>
  error instanceof CalendarRetrieveMalformedResponseError ||
  (error instanceof CalendarRetrieveApiError && !error.isHardError());
