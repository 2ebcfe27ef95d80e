/*
 * Asks for one hotel's daily prices and turns what comes back into data or an error. A rejected
 * request and a successful answer are both searched for the service's own error record before the
 * body's shape is tested.
 */
import { isRecord } from '@/content/records';

import { apiClient } from '../http/registry';

import { buildCalendarParams } from './availabilityParams';
import {
  CalendarRetrieveApiError,
  CalendarRetrieveMalformedResponseError,
  extractStructuredApiError,
  isStructuredError,
  normalizeStructuredError,
} from './calendarErrors';
import type { CalendarRetrieveCriteria, CalendarRetrieveData } from './types';

export const calendarRetrieveEndpoint = '/ZORServices/hotel/availability/calendarRetrieve';

/** One hotel's price for each day. */
export async function getCalendarRetrieve(criteria: CalendarRetrieveCriteria): Promise<CalendarRetrieveData> {
  const { data, headers } = await apiClient
    .get<unknown>(calendarRetrieveEndpoint, { params: buildCalendarParams(criteria) })
    .catch((failure: unknown) => {
      const explained = extractStructuredApiError(failure);
      // A failure without such a record is rethrown unchanged, so callers still get the client's
      // own error.
      throw explained ? new CalendarRetrieveApiError(explained) : failure;
    });
  // An error record can arrive with a success status, so it must be ruled out before the shape
  // test, or it would be reported as malformed.
  if (isStructuredError(data)) throw new CalendarRetrieveApiError(normalizeStructuredError(data));
  if (isCalendarData(data)) return data;
  const contentType: unknown = headers['content-type'];
  throw new CalendarRetrieveMalformedResponseError(typeof contentType === 'string' ? contentType : undefined);
}

/**
 * Tests only that the body is a record with a `hotelCode` key; the other fields are taken as sent.
 */
const isCalendarData = (body: unknown): body is CalendarRetrieveData => isRecord(body) && 'hotelCode' in body;
