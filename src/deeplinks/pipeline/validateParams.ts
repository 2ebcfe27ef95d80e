import {
  clearTrackingParams,
  type LinkParams,
  selectChannelResolved,
  setChannel,
  setTrackingParams,
} from '@/store/slices/deeplinkSlice';
import { store } from '@/store/store';

import { PARAMETER_VALIDATION_ERROR_CODES as codes } from './errorCodes';
import { parseStayDates } from './linkDates';
import { parseChildAges, parseParam } from './linkParams';
import { resolveMarketingChannel } from './marketingChannel';
import { type DeepLinkContext, DeepLinkStep } from './types';

/** Codes of campaigns and partners: they hold for whatever the guest books next. */
const PERSISTED_KNOWN_KEYS = [
  'corpCode',
  'corporateId',
  'groupCode',
  'CID',
  'IATA',
  'ICID',
  'PFP',
  'dealName',
  'passCode',
  'token',
  'promoCode',
];

const isTracking = ([name]: [string, unknown]): boolean => PERSISTED_KNOWN_KEYS.includes(name);

/** Only what the link carries: anything else would replace what the guest has searched for. */
function parseAll({ childAge, ...extracted }: Record<string, string>): LinkParams {
  const parsed = Object.entries(extracted).flatMap(([name, text]) => {
    const value = parseParam(name, text);
    return value === undefined ? [] : [[name, value] as const];
  });
  const params: LinkParams = Object.fromEntries(parsed);
  const { children } = params;
  return typeof children === 'number' ? { ...params, childAge: parseChildAges(childAge, children) } : params;
}

function resolveChannelOnce(params: LinkParams): void {
  if (selectChannelResolved(store.getState())) return;
  const channel = resolveMarketingChannel(params);
  if (channel) store.dispatch(setChannel(channel));
}

/** Each link takes the place of the codes that the one before it left. Its token is never kept on the device. */
function keepTracking({ token: _secret, ...kept }: Record<string, string>): void {
  store.dispatch(Object.keys(kept).length > 0 ? setTrackingParams(kept) : clearTrackingParams());
}

/** Reads the parameters, and remembers which campaign or partner has led the guest here. */
export function runParameterValidationStep(context: DeepLinkContext): DeepLinkContext {
  if (!context.extractedParams) return context;
  const { checkInDate, checkOutDate, ...extracted } = context.extractedParams;
  const params = Object.entries(parseAll(extracted));
  const validatedParams: LinkParams = Object.fromEntries(params.filter((param) => !isTracking(param)));
  const trackingParams = Object.fromEntries(params.filter(isTracking)) as Record<string, string>;
  const errors = [...context.errors];
  /** The link knows its way without what has failed. */
  const attempt = (message: string, run: () => unknown) => {
    try {
      run();
    } catch {
      errors.push({ step: DeepLinkStep.ParameterValidation, message });
    }
  };
  attempt(codes.INVALID_DATE, () => Object.assign(validatedParams, parseStayDates(checkInDate, checkOutDate)));
  resolveChannelOnce(validatedParams);
  attempt(codes.PERSIST_TRACKING_FAILED, () => keepTracking(trackingParams));
  return { ...context, errors, validatedParams, trackingParams };
}
