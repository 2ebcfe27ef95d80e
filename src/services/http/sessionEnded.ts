import { t } from '@/content/strings/translate';

import { buildServiceError, type ServiceError } from '../errors';

/** For what was never sent, as its member is no longer there: as if the service had refused it. */
export function buildSessionEnded(): ServiceError {
  const errorMessage = t('sso.sessionEnded');
  return buildServiceError(errorMessage, { errorCode: '401', errorMessage });
}
