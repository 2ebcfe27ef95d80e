import { parseUrl } from '@/platform/links/parseUrl';

import type { DeepLinkConfig } from '../configuration/types';
import { PARAMETER_EXTRACTION_ERROR_CODES } from './errorCodes';
import { findParamName, isReadable } from './linkParams';
import { matchPath } from './matchPath';
import { addError, addFailure, type DeepLinkContext, DeepLinkStep } from './types';

/** The path's own parameters. A brand's page leaves the place to the query, if that names one. */
function readPathParams(url: URL, { screenMappings }: DeepLinkConfig): [string, string][] {
  const params = matchPath(url.pathname, screenMappings)?.params ?? {};
  if (params.brand && url.searchParams.has('destination')) delete params.destination;
  return Object.entries(params);
}

/** Of parameters with the same name the first one counts, and the path comes before the query. */
function keepKnown(params: [string, string][]): Record<string, string> {
  const kept = new Map<string, string>();
  for (const [written, value] of params) {
    const name = findParamName(written);
    if (name && !kept.has(name) && isReadable(value)) kept.set(name, value);
  }
  return Object.fromEntries(kept);
}

/** Picks the parameters that the app knows out of path and query. */
export function runParameterExtractionStep(context: DeepLinkContext, config: DeepLinkConfig): DeepLinkContext {
  const step = DeepLinkStep.ParameterExtraction;
  if (!context.canonicalUrl) return context;
  const url = parseUrl(context.canonicalUrl);
  if (!url) return addError(context, step, PARAMETER_EXTRACTION_ERROR_CODES.INVALID_URL);
  try {
    const params = [...readPathParams(url, config), ...url.searchParams.entries()];
    return { ...context, extractedParams: keepKnown(params) };
  } catch (failure) {
    return addFailure({ ...context, extractedParams: {} }, step, failure);
  }
}
