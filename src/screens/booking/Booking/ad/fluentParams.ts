/*
 * Decides who may be told what in an ad request and puts the request together. Country and consent
 * are checked by the callers; buildFluentParams then turns an order into flat text parameters and
 * adds the guest's details only if the order carries a member. Email and phone number leave as
 * hashes, while first name, postal code, state and country go as plain text.
 */
import type { MemberProfile } from '@/auth/member/memberProfile';
import { sha256 } from '@/platform/random/random';
import { getAdvertisingId, requestTrackingPermission } from '@/platform/tracking/tracking';
import { MemberProfileCodes } from '@/services/member/MemberProfileCodes';
import type { MemberPreference } from '@/services/member/types';
import type { BookingState } from '@/store/slices/bookingSlice';

/**
 * The eligible countries must be listed in upper case, because only the booking's code is
 * converted: 'us' matches 'US'. No code means not eligible.
 */
export const isCountryEligibleForFluent = (countryCode: string | undefined, eligibleCountries: readonly string[]) =>
  Boolean(countryCode) && eligibleCountries.includes(countryCode!.toUpperCase());

/** Whether the member lets partners know of them. Nobody asks a guest, so a guest doesn't. */
export const hasFluentThirdPartyConsent = (
  preferences: readonly MemberPreference[] | null | undefined,
  isAuthenticated: boolean,
): boolean =>
  isAuthenticated &&
  (preferences ?? []).some(
    ({ preferenceRuleDetailCode, value }) =>
      preferenceRuleDetailCode === MemberProfileCodes.CP_3RD_PARTY_MARKETING && value === 'true',
  );

/** What isn't a number stays as it is. */
export const formatTransactionValue = (value: string): string =>
  Number.isFinite(Number(value)) ? Number(value).toFixed(2) : value;

/** May ask the guest for the permission. Empty without one, and never fails. */
export async function requestFluentAdvertisingId(): Promise<string> {
  try {
    return (await requestTrackingPermission()) ? getAdvertisingId() : '';
  } catch {
    // A failed permission request counts as a refusal, so the order can still be sent without an
    // id.
    return '';
  }
}

interface AdOrder {
  placementId: string;
  confirmationCode: string;
  booking: BookingState;
  /** Only of a member who has agreed. */
  member?: MemberProfile;
  countryCode?: string;
  advertisingId: string;
}

type Parameters = Record<string, string | undefined>;

/**
 * Removes undefined and empty values alike, so the partner gets no key without content.
 */
const dropEmpty = (parameters: Parameters) =>
  Object.fromEntries(Object.entries(parameters).filter((entry): entry is [string, string] => Boolean(entry[1])));

/**
 * Lower case comes first because a hash differs with the case of its input: two spellings of one
 * address have to give the same result. Missing or empty text isn't hashed, and dropEmpty then
 * removes its key.
 */
const hash = async (text?: string | null) => (text ? sha256(text.toLowerCase()) : undefined);

/**
 * The advertising id is added outside dropEmpty, so maid is present even when it is empty.
 */
const describeGuest = async (member: MemberProfile, { booking, countryCode, advertisingId }: AdOrder) => ({
  ...dropEmpty({
    emailsha256: await hash(member.email),
    telephonesha256: await hash(member.firstPhone?.phoneNumber),
    firstname: member.firstName,
    zip: booking.guestInformation?.zipCode,
    state: booking.guestInformation?.stateProvince,
    country: countryCode,
  }),
  maid: advertisingId,
});

/** What the partner learns of an order. */
export async function buildFluentParams(order: AdOrder): Promise<Record<string, string>> {
  const { selectedProperty: property, selectedRate: rate } = order.booking;
  // Only the first # of the code is removed: '#7#8' becomes '7#8'. An amount of 240.5 is sent as
  // '240.50', and a missing rate as '0.00'. Without a member the last spread adds nothing.
  return {
    placementid: order.placementId,
    orderid: order.confirmationCode.replace('#', ''),
    transactionvalue: formatTransactionValue(String(rate?.totalAmountBeforeTax ?? 0)),
    reservationpropertyname: property?.hotelName ?? '',
    reservationpropertyzip: property?.postalCode ?? '',
    reservationpropertystate: property?.stateCode ?? '',
    ...(order.member && (await describeGuest(order.member, order))),
  };
}
