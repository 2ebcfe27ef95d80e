/*
 * Loads legal texts by tag through one shared loader, which the two exported functions call with
 * different clients. Tag and language are checked while the path is built, before the logged part
 * begins, so a refused code rejects the promise without a log entry.
 */
import { SupportedLanguages } from '@/services/http/constants';
import { apiClient, dataApiClient } from '@/services/http/registry';

import { getIn, isRecord } from '../records';
import type { LegalCopyContent } from '../types';
import {
  type ContentClient,
  expect,
  getBody,
  getQueryPath,
  requireCode,
  type RequestOptions,
  withJsonHeader,
  withLog,
} from './request';

export interface LegalCopyParams {
  /** Such as "zandoro:mobile/legal/booking-cr". */
  tag: string;
  language?: string;
}

const loadLegalCopy = async (
  client: ContentClient,
  { tag, language }: LegalCopyParams,
  options?: RequestOptions,
): Promise<LegalCopyContent> => {
  const lang = language || SupportedLanguages.EN_US;
  // The tag shape admits the colons and slashes that a plain code may not have; the last argument
  // ends the path with a semicolon.
  const path = getQueryPath('legal-copy', { lang, tag: requireCode(tag, 'Tag', 'tag') }, true);
  return withLog('Error fetching property content:', async () => {
    const body = await getBody<LegalCopyContent>(client, path, withJsonHeader(options));
    expect(body, isRecord(body), 'Invalid response format from property content service');
    // An empty list passes; only an answer without a list fails.
    return expect(body, Array.isArray(getIn(body, 'data', 'legalCopy', 'items')), 'Can not find');
  });
};

export const getLegalCopy = (params: LegalCopyParams, options?: RequestOptions): Promise<LegalCopyContent> =>
  loadLegalCopy(dataApiClient, params, options);

/** The app calls `contentService.getLegalCopy`. */
export const getLegalCopyForBookingScreen = (
  params: LegalCopyParams,
  options?: RequestOptions,
): Promise<LegalCopyContent> => loadLegalCopy(apiClient, params, options);
