/** What the guest-messaging vendor knows of a stay, in each phase of it: records in the vendor's own form. */

export const MOCK_PHASE: string = 'pre-check-in';

/**
 * The starting point over which callers spread their own flags. As it stands it yields no key:
 * `digitalKey` is on, but `isCheckedIn` is off, and a key needs both.
 */
export const MOCK_FEATURES = {
  isMobileCheckInAvailable: true,
  mobileCheckIn: true,
  isCheckedIn: false,
  wifi: true,
  digitalKey: true,
  digitalKeyActivated: false,
  tipping: true,
  lateCheckout: false,
  chat: true,
};

export const mockHotelData = { name: 'Zandoro Palmetto Lakes Resort Orlando', slug: 'zandoro-17679' };

export interface MockCheckInDetails {
  slug: string;
  clientFirstName: string;
  clientLastName: string;
  arrivalDate: string;
  departureDate: string;
  roomNumber: string;
  isCardSubmitted: boolean;
  isIdSubmitted: boolean;
  isCcPhotoSubmitted: boolean;
  isRegistrationCardSubmitted: boolean;
  isAddonsSubmitted: boolean;
  submittedAt?: string;
  allStepsCompletedAt?: string;
}

export const mockCheckInDetails: MockCheckInDetails = {
  slug: 'mock-checkout-slug',
  clientFirstName: 'Ada',
  clientLastName: 'Sample',
  arrivalDate: '2026-03-28',
  departureDate: '2026-03-31',
  roomNumber: '101',
  isCardSubmitted: false,
  isIdSubmitted: false,
  isCcPhotoSubmitted: false,
  isRegistrationCardSubmitted: false,
  isAddonsSubmitted: false,
};

/**
 * `status` and `isActivated` tell the same thing in two forms, so whatever activates a key has to
 * set both, as `getMockCanaryData` and `activateKey` do.
 */
export const mockMobileKey = { id: 'mock-key-1', status: 'pending', isActivated: false };

export const mockWifiInfo = {
  networkName: 'ZandoroGuest',
  password: 'welcome123',
  instructions: 'Connect to ZandoroGuest network and enter the password.',
};

/** Prices are hundredths. */
export const mockLateCheckOutAddons = [
  {
    uuid: 'late-checkout-1',
    nameI18n: { en: 'Late Checkout until 2PM' },
    descriptionI18n: { en: 'Extend your stay until 2:00 PM' },
    checkOutTime: '14:00',
    price: 2500,
  },
  {
    uuid: 'late-checkout-2',
    nameI18n: { en: 'Late Checkout until 4PM' },
    descriptionI18n: { en: 'Extend your stay until 4:00 PM' },
    checkOutTime: '16:00',
    price: 5000,
  },
];

const DURING_STAY = '2026-03-28T10:00:00Z';
const BEFORE_CHECK_OUT = '2026-03-26T10:00:00Z';

/**
 * Sets the time on a copy, so the shared `mockCheckInDetails` stays a check-in that has not been
 * sent.
 */
const submitAt = (submittedAt: string): MockCheckInDetails => ({ ...mockCheckInDetails, submittedAt });

/**
 * The order of the tests decides where phase and flag disagree. 'checkout-complete' wins over
 * `isCheckedIn`, which in turn wins over 'checkout-waiting': that phase gives 28 March for a guest
 * with the flag and 26 March for one without. A phase that matches nothing, without the flag,
 * gives null, meaning that no check-in has begun.
 */
function getCheckInDetails(phase: string, isCheckedIn: boolean): MockCheckInDetails | null {
  if (phase === 'checkout-complete') {
    return { ...submitAt(BEFORE_CHECK_OUT), allStepsCompletedAt: '2026-03-28T12:00:00Z' };
  }
  if (isCheckedIn || phase === 'during-stay') return submitAt(DURING_STAY);
  return phase === 'checkout-waiting' ? submitAt(BEFORE_CHECK_OUT) : null;
}

/**
 * An empty object and not null, so readers can still destructure the network's name and password;
 * both come out undefined, which the chat tests before it quotes them.
 */
const noWifi: Partial<typeof mockWifiInfo> = {};

/** Whoever is in the house counts as checked in; a key is made only for those whom `isCheckedIn` names. */
export function getMockCanaryData(phase = MOCK_PHASE, features = MOCK_FEATURES) {
  const { isCheckedIn, digitalKey, digitalKeyActivated: isActivated } = features;
  // Both fields come from the one flag `digitalKeyActivated`, and the spread makes a new object,
  // so the shared sample key is not changed.
  const key = { ...mockMobileKey, status: isActivated ? 'activated' : 'pending', isActivated };
  return {
    hotel: mockHotelData,
    checkInDetails: getCheckInDetails(phase, isCheckedIn),
    keys: digitalKey && isCheckedIn ? [key] : [],
    isCheckOutComplete: phase === 'checkout-complete',
    reservation: { confirmationId: 'MOCK123' },
    noMobileCheckIn: !features.isMobileCheckInAvailable,
    wifiInfo: features.wifi ? mockWifiInfo : noWifi,
    lateCheckOutAddons: features.lateCheckout ? mockLateCheckOutAddons : [],
  };
}
