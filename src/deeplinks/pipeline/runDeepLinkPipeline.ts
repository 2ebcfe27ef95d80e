import { getDeepLinkConfig } from '../configuration/getDeepLinkConfig';
import { runCanonicalizeStep } from './canonicalize';
import { runDestinationResolverStep } from './destination';
import {
  AUTH_INTERCEPTION_ERROR_CODES,
  PARAMETER_VALIDATION_ERROR_CODES,
  PREPROCESS_ERROR_CODES,
  WHITELIST_ERROR_CODES,
} from './errorCodes';
import { runParameterExtractionStep } from './extractParams';
import { runTrackingUrlsRedirectStep } from './followRedirects';
import { runPropertySlugResolutionStep } from './propertySlug';
import { addError, addFailure, type DeepLinkContext, DeepLinkStep, type RunStep } from './types';
import { runParameterValidationStep } from './validateParams';
import { runWhitelistStep } from './whitelist';

/** Members' screens wait for the member. */
function runAuthInterceptionStep(context: DeepLinkContext, isAuthenticated: boolean): DeepLinkContext {
  const { type, requiresAuth } = context.resolvedDestination ?? {};
  const isIntercepted = type === 'native' && requiresAuth === true && !isAuthenticated;
  return isIntercepted ? { ...context, authIntercepted: true } : context;
}

const steps: readonly (readonly [DeepLinkStep, RunStep])[] = [
  [DeepLinkStep.PreprocessTrackingRedirects, runTrackingUrlsRedirectStep],
  [DeepLinkStep.CanonicalizeUrlAndParams, runCanonicalizeStep],
  [DeepLinkStep.ParameterExtraction, runParameterExtractionStep],
  [DeepLinkStep.ParameterValidation, runParameterValidationStep],
  [DeepLinkStep.WhitelistChecker, runWhitelistStep],
  [DeepLinkStep.PropertySlugResolution, runPropertySlugResolutionStep],
  [DeepLinkStep.DestinationResolver, runDestinationResolverStep],
  [
    DeepLinkStep.AuthInterception,
    (context, _config, isAuthenticated) => runAuthInterceptionStep(context, isAuthenticated),
  ],
];

/** A link about which these have failed opens nothing: nobody knows whether it may. */
const decisiveSteps: readonly DeepLinkStep[] = [DeepLinkStep.WhitelistChecker, DeepLinkStep.AuthInterception];

/** Other steps record a failure's own text. */
const unexpectedFailures: { readonly [Step in DeepLinkStep]?: string } = {
  [DeepLinkStep.ParameterValidation]: PARAMETER_VALIDATION_ERROR_CODES.UNEXPECTED,
  [DeepLinkStep.WhitelistChecker]: WHITELIST_ERROR_CODES.UNEXPECTED,
  [DeepLinkStep.AuthInterception]: AUTH_INTERCEPTION_ERROR_CODES.UNEXPECTED,
};

function recordFailure(context: DeepLinkContext, step: DeepLinkStep, failure: unknown): DeepLinkContext {
  const code = unexpectedFailures[step];
  return code ? addError(context, step, code) : addFailure(context, step, failure);
}

/** No server takes longer addresses, and to read a really long one would stop the app for seconds. */
const MAX_LINK_LENGTH = 8000;

function refuse(rawUrl: string): DeepLinkContext {
  const context: DeepLinkContext = { rawUrl, errors: [], resolvedDestination: { type: 'home' } };
  return addError(context, DeepLinkStep.PreprocessTrackingRedirects, PREPROCESS_ERROR_CODES.INVALID_URL);
}

/** Finds out where a link leads, and with what. Never fails: what went wrong stands in the context's `errors`. */
export async function runDeepLinkPipeline(
  rawUrl: string,
  isAuthenticated = false,
  isLatest = () => true,
): Promise<DeepLinkContext> {
  if (rawUrl.length > MAX_LINK_LENGTH) return refuse(rawUrl);
  const config = getDeepLinkConfig();
  let context: DeepLinkContext = { rawUrl, errors: [] };
  for (const [step, run] of steps) {
    if (!isLatest()) return context; // its codes would take the place of the later link's
    try {
      context = await run(context, config, isAuthenticated);
    } catch (failure) {
      context = recordFailure(context, step, failure);
      if (decisiveSteps.includes(step)) return { ...context, resolvedDestination: undefined };
    }
  }
  return context;
}
