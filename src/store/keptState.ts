import { isRecord } from '@/content/records';

import {
  type Check,
  hasFields,
  isFilledText,
  isFlag,
  isLike,
  isListOf,
  isMapOf,
  isNullOr,
  isNumber,
  isText,
} from './checks';
import { restoreEnvironment } from './slices/appSlice';
import type { OpenChange, OpenOrder, OrderedSubscription } from './slices/ordersSlice';

type Stored = Record<string, unknown>;
type Checks = Readonly<Record<string, Check>>;

const anyOrder: OpenOrder = {
  id: '',
  stay: { hotelId: '', checkIn: '', checkOut: '', roomType: '', ratePlan: '', rooms: 1, party: '', guest: 0 },
  isHold: false,
  sentOn: '',
  knownNumbers: [],
};
const anyChange: OpenChange = { wish: '', id: '', isLost: false, sentOn: '' };
const anySubscription: OrderedSubscription = { memberNumber: '', orderId: '', orderedAt: 0, isBought: false };

/**
 * What a stored field must be to come back after a restart. A field that an older version or a fault has left in
 * another form is dropped, and the slice starts with its first value.
 */
const keptFields = {
  app: {
    uuid: isText,
    language: isFilledText,
    languageResolved: isFlag,
    languageChosen: isFlag,
    isAuthenticated: isFlag,
    localeFile: isNullOr(isRecord),
  },
  deeplink: {
    trackingParams: isMapOf(isText),
    lastActivityAt: isNullOr(isNumber),
    pendingDestination: isNullOr(hasFields({ screen: isText, validatedParams: isRecord, createdAt: isNumber })),
  },
  auth: { accessToken: isText, refreshToken: isText, idToken: isText, user: isNullOr(isRecord) },
  orders: {
    open: isListOf(isLike(anyOrder)),
    changes: isListOf(isLike(anyChange)),
    bookedNumbers: isListOf(isText),
    canceledNumbers: isListOf(isText),
    subscription: isNullOr(isLike(anySubscription)),
  },
  signIn: {
    open: isNullOr(hasFields({ state: isFilledText, codeVerifier: isText, returnAddress: isText, openedAt: isNumber })),
  },
  loyalty: {
    availablePoints: isNumber,
    promotionEndDates: isMapOf(isText),
    memberServicesTelephone: isNullOr(isText),
    profileTokenData: isMapOf(isText),
    acceleratorTokenData: isMapOf(isText),
    phoneToOptOut: isText,
  },
  payment: { savedCard: isNullOr(hasFields({ lastDigits: isText, cardTypeAsset: isText })) },
  authGate: { hasSkippedAuthGate: isFlag, showSplashScreen: isFlag },
  onboarding: { onboardingComplete: isFlag },
  searchPreferences: { sortOrder: isText, selectedAmenities: isListOf(isText) },
  surfaceId: {},
} as const satisfies Record<string, Checks>;

type KeptSlice = keyof typeof keptFields;
export type KeptKey = 'root' | Exclude<KeptSlice, (typeof slicesKeptInRoot)[number]>;

/** Fields of kept slices that start anew with every launch. The enrollment's origin holds what guests have typed. */
const freshFields: { readonly [Key in KeptKey]?: readonly string[] } = {
  app: ['countryCode', 'regionCode', 'environmentConfig', 'apiClientsReady'],
  deeplink: ['sessionParams', 'enrollmentOrigin', 'channel', 'channelResolved'],
};

const withoutFreshFields = (key: KeptKey, fields: Stored): Stored =>
  Object.fromEntries(Object.entries(fields).filter(([name]) => !freshFields[key]?.includes(name)));

/** The slices that are kept together, in the plain store. The others that are kept have an entry of their own. */
const slicesKeptInRoot = [
  'payment',
  'authGate',
  'onboarding',
  'searchPreferences',
  'surfaceId',
] as const satisfies readonly KeptSlice[];

const isSurface = hasFields({ surfaceId: isText });
const isAnything: Check = () => true;

/** A field that only the stored state knows comes back as well: a newer version may have written it. */
function readSlice(name: KeptSlice, stored: Stored): Stored {
  const checks: Checks = keptFields[name];
  const checkOther = name === 'surfaceId' ? isSurface : isAnything;
  return Object.fromEntries(Object.entries(stored).filter(([field, value]) => (checks[field] ?? checkOther)(value)));
}

const readRoot = (stored: Stored): Stored =>
  Object.fromEntries(
    slicesKeptInRoot.flatMap((name) => {
      const slice = stored[name];
      return isRecord(slice) ? [[name, readSlice(name, slice)]] : [];
    }),
  );

function readApp(stored: Stored): Stored {
  const app = readSlice('app', stored);
  if (!('language' in app)) {
    delete app.languageResolved;
    delete app.languageChosen;
  }
  return { ...app, ...restoreEnvironment(stored.environment) };
}

/** What of the state is written under a key. */
export const selectKeptState = (key: KeptKey, state: Stored): Stored =>
  key === 'root'
    ? Object.fromEntries(slicesKeptInRoot.map((name) => [name, state[name]]))
    : withoutFreshFields(key, state[key] as Stored);

/** Makes what lies in storage fit for the store, whatever version or accident has left it there. */
export function readStoredState(key: KeptKey, stored: Stored): Stored {
  if (key === 'root') return readRoot(stored);
  const kept = withoutFreshFields(key, stored);
  return key === 'app' ? readApp(kept) : readSlice(key, kept);
}
