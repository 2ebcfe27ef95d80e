import { asRecords, getIn } from '@/content/records';

import { buildServiceError, hasFoundNone, isZorServiceErrorResponse } from '../errors';

/** Where the index's operations put what they have found. */
const findings = [['data', 'searchProperties'], ['properties'], ['propertyDetails']];

/** A part that has failed is null, and may stand in a record. */
const isFound = (found: unknown): boolean =>
  Array.isArray(found) || Object.values(Object(found) as object).some((part) => part !== null);

/** The search index reports its own trouble with a success status. Beside data that only speaks of what is missing. */
export function assertAnswered<T>(answer: T): T {
  const isRefusal = getIn(answer, 'status') === 'Error' && !hasFoundNone(answer);
  const hasErrors = isRefusal || isZorServiceErrorResponse(answer) || asRecords(getIn(answer, 'errors')).length > 0;
  if (!hasErrors || findings.some((path) => isFound(getIn(answer, ...path)))) return answer;
  throw buildServiceError('The search index has failed', answer);
}
