/*
 * Builds the address of the application page and the data handed to it, without reading the store
 * or the navigation. The caller must give both builders the same stateId, which is the link
 * between the address and the handoff. Apart from the creation time, the result depends on the
 * arguments alone.
 */
import type { BarclaysBridgeHandoff } from '@/navigation/bookingParams';
import type { AdditionalGuest, GuestInformation } from '@/store/types/guest';

/** The web page on which the card is applied for, and what it is told of the booking. */

const PAGE = 'barclays-apply.html';
/** For a hotel whose brand isn't known. */
const DEFAULT_BRAND = 'zh';

interface BridgeAddress {
  environmentEndpoint: string;
  /** Takes the place of the brand's own page. */
  authoredPath?: string;
  stateId: string;
  brand: string;
}

export function buildBarclaysBridgeUrl({ environmentEndpoint, authoredPath, stateId, brand }: BridgeAddress): string {
  // An empty authored path counts as none. With the brand empty as well, the path becomes
  // /zh/reservation/barclays-apply.html.
  const path = authoredPath || `/${(brand || DEFAULT_BRAND).toLowerCase()}/reservation/${PAGE}`;
  const host = environmentEndpoint.replace(/\/$/, '');
  // The query is added with "?", so an authored path must not bring a query of its own.
  return `${host}${path.startsWith('/') ? '' : '/'}${path}?stateId=${encodeURIComponent(stateId)}`;
}

type Applied = 'appliedCardCpcCode' | 'appliedCardKind' | 'appliedOfferType' | 'appliedOfferUrl';

interface BridgeApplication extends Pick<
  BarclaysBridgeHandoff,
  'stateId' | 'offerId' | 'prescreenId' | 'isAuthenticated' | Applied
> {
  /**
   * Null is allowed: a guest who isn't signed in then gets blank fields.
   */
  guestInformation: GuestInformation | null;
  additionalGuests: AdditionalGuest[];
  locale: string;
  brandId: string;
}

/**
 * Renames the store's fields to those of the handoff, such as address to street and zipCode to
 * postalCode. Missing values become '' or false, so the keys are there even for an empty guest.
 * The two consents are separate: smsCommunications is for the stay, subscribeMarketing for
 * marketing.
 */
const describeGuest = (guest: GuestInformation, additionalGuests: AdditionalGuest[]) => ({
  firstName: guest.firstName ?? '',
  lastName: guest.lastName ?? '',
  street: guest.address ?? '',
  city: guest.city ?? '',
  state: guest.stateProvince ?? '',
  country: guest.country ?? '',
  postalCode: guest.zipCode ?? '',
  email: guest.email ?? '',
  phone: guest.phone ?? '',
  phoneCountryCode: guest.phoneCountryCode ?? '',
  phoneType: 'mobile' as const,
  smsStayConsent: guest.smsCommunications ?? false,
  marketingSmsConsent: guest.subscribeMarketing ?? false,
  additionalGuests,
});

/**
 * An empty or missing prescreenId leaves the key out altogether. bridgeUrl is the bare page name
 * here, not the full address that is opened.
 */
export const buildBarclaysBridgeHandoff = (application: BridgeApplication): BarclaysBridgeHandoff => ({
  version: 1,
  source: 'barclays',
  stateId: application.stateId,
  createdAt: new Date().toISOString(),
  offerId: application.offerId,
  ...(application.prescreenId && { prescreenId: application.prescreenId }),
  guestInformation: application.isAuthenticated
    ? null
    : describeGuest(application.guestInformation ?? {}, application.additionalGuests),
  bookingDetails: { brandId: application.brandId.toLowerCase(), brandTier: 'ZAN', locale: application.locale },
  bridgeUrl: PAGE,
  isAuthenticated: application.isAuthenticated,
  appliedCardCpcCode: application.appliedCardCpcCode,
  appliedCardKind: application.appliedCardKind,
  appliedOfferType: application.appliedOfferType,
  appliedOfferUrl: application.appliedOfferUrl,
});
