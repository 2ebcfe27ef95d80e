import type { LinkParams } from '@/store/slices/deeplinkSlice';

import type { DeepLinkConfig } from '../configuration/types';

export const DeepLinkStep = {
  PreprocessTrackingRedirects: 'preprocessTrackingRedirects',
  CanonicalizeUrlAndParams: 'canonicalizeUrlAndParams',
  ParameterExtraction: 'parameterExtraction',
  ParameterValidation: 'parameterValidation',
  WhitelistChecker: 'whitelistChecker',
  PropertySlugResolution: 'propertySlugResolution',
  DestinationResolver: 'destinationResolver',
  AuthInterception: 'authInterception',
  /** What follows the pipeline: signing in and opening the destination. */
  AuthFlow: 'authFlow',
} as const;
export type DeepLinkStep = (typeof DeepLinkStep)[keyof typeof DeepLinkStep];

export interface DeepLinkError {
  step: DeepLinkStep;
  /** A code, or the text of a failure that has none. */
  message: string;
}

export interface DeepLinkDestination {
  /** A screen of the app, a page shown in the app, a page for the browser, or the home tab. */
  type: 'native' | 'webview' | 'external' | 'home';
  /** For "native": a screen's name in the configuration's `screenMappings`, such as "PropertyOverview". */
  screen?: string;
  /** For signed-in members only. */
  requiresAuth?: boolean;
}

/** What is known of a link. Each step returns a new one with its own findings. */
export interface DeepLinkContext {
  /** The link; once redirects have been followed, the address at their end. */
  rawUrl: string;
  /** In the order in which they happened. */
  errors: DeepLinkError[];
  canonicalUrl?: string;
  /** The known parameters of path and query, as they were written. */
  extractedParams?: Readonly<Record<string, string>>;
  /**
   * The parameters that the link carried, read and checked. What it doesn't tell is absent, so that it changes nothing
   * of the guest's search; only dates come as a pair: "MM/dd/yyyy", check-out after check-in, neither in the past.
   */
  validatedParams?: LinkParams;
  /** Codes of campaigns and partners. They are never among `validatedParams`. */
  trackingParams?: Record<string, string>;
  /** Absent when nobody may decide where the link leads. */
  resolvedDestination?: DeepLinkDestination;
  /** The destination is for members, and nobody is signed in. */
  authIntercepted?: boolean;
}

export type RunStep = (
  context: DeepLinkContext,
  config: DeepLinkConfig,
  isAuthenticated: boolean,
) => DeepLinkContext | Promise<DeepLinkContext>;

export const addError = (context: DeepLinkContext, step: DeepLinkStep, message: string): DeepLinkContext => ({
  ...context,
  errors: [...context.errors, { step, message }],
});

/** For failures that no code stands for. */
export const addFailure = (context: DeepLinkContext, step: DeepLinkStep, failure: unknown): DeepLinkContext =>
  addError(context, step, (failure instanceof Error && failure.message) || 'An unknown error occurred');
