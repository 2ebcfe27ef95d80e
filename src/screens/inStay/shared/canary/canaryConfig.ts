import type { GuestIdentifier, GuestMessagingSettings } from '@/platform/guestMessaging/types';
import { settings } from '@/platform/settings/settings';
import { isProdEnvironment } from '@/services/environments/environments';
import type { Reservation } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironment } from '@/store/slices/appSlice';

const { productionAppId, stagingAppId } = settings.guestMessaging;

/** The vendor has one service for all; the app's id tells tests from real guests. */
const production: GuestMessagingSettings = {
  appId: productionAppId,
  environment: 'production',
  flavor: 'aspen',
  logLevel: 'off',
};
const staging: GuestMessagingSettings = { ...production, appId: stagingAppId };

/** The same record for as long as the vendor need not be started again. */
export const getCanaryConfig = (environment: string): GuestMessagingSettings =>
  isProdEnvironment(environment) ? production : staging;

export const useCanaryConfig = (): GuestMessagingSettings => getCanaryConfig(useAppSelector(selectEnvironment));

/** The vendor's name for a hotel. */
export const getCanaryHotelSlug = (propertyCode: string, environment: string): string =>
  `${isProdEnvironment(environment) ? '' : 'staging-'}zandoro-${propertyCode}`;

/** By what the vendor knows a guest, beside the confirmation number. */
export const getCanaryReservationIdentifier = ({ rooms }: Reservation): GuestIdentifier => ({
  type: 'lastName',
  value: rooms.lastName,
});

/** What each of the vendor's screens is opened with. */
export const getCanaryNavParams = ({ confirmationNumber, rooms }: Reservation, environment: string) => ({
  hotelSlug: getCanaryHotelSlug(rooms.propertyCode, environment),
  confirmationNumber,
  lastName: rooms.lastName,
  propertyCode: rooms.propertyCode,
});
