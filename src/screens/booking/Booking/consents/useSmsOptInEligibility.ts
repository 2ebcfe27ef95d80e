import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import { useAppDispatch } from '@/store/hooks';
import { updateGuestInformation } from '@/store/slices/bookingSlice';
import type { GuestInformation } from '@/store/types/guest';

interface Guest {
  country?: string;
  /** The member gets text messages already. */
  isSmsOptInEnabled?: boolean;
  guestInformation: GuestInformation | null;
  isAuthenticated: boolean;
}

const UNITED_STATES = ['US', 'USA', 'UNITED STATES', 'UNITED STATES OF AMERICA'];

/** Whether the guest may choose text messages about the stay, and how that choice changes. */
export function useSmsOptInEligibility({ country = '', isSmsOptInEnabled, guestInformation, isAuthenticated }: Guest) {
  const dispatch = useAppDispatch();
  const { smsEligibleCountries } = useAppConfig();
  const name = country.trim().toUpperCase();
  const code = UNITED_STATES.includes(name) ? 'US' : name;
  const isCountryEligible = code !== '' && smsEligibleCountries.some((eligible) => eligible.toUpperCase() === code);
  return {
    isEligible: isCountryEligible && !(isAuthenticated && isSmsOptInEnabled),
    handleSmsOptInToggle: () =>
      dispatch(updateGuestInformation({ smsCommunications: !guestInformation?.smsCommunications })),
  };
}
