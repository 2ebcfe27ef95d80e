import { queryOptions, useQuery, useQueryClient, type UseQueryResult } from '@tanstack/react-query';

import type {
  CheckInDetails,
  CheckOutDetails,
  GuestMessaging,
  MessagingHotel,
  MessagingReservation,
  MobileKey,
} from '@/platform/guestMessaging/types';
import type { Reservation } from '@/services/reservations/types';
import { failOffline } from '@/store/failOffline';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectEnvironment } from '@/store/slices/appSlice';

import { getCanaryNavParams, getCanaryReservationIdentifier, useCanaryConfig } from './canaryConfig';
import { askCanary, getCanaryHotelQuery } from './canaryQueries';

export interface CanaryStay {
  hotel?: MessagingHotel;
  reservation?: MessagingReservation;
  checkInDetails?: CheckInDetails;
  /** Empty until the hotel has made one. */
  mobileKeys: MobileKey[];
  checkOutDetails?: CheckOutDetails;
  /** A lookup that waits for another one's answer counts, so this stays true without the vendor or after its failure. */
  isLoading: boolean;
  /** The hotel, the reservation or the check-in could not be read. */
  hasFailed: boolean;
  /** Asks for all but the hotel again. It never rejects: new answers arrive here, and the last ones stay until then. */
  refresh: () => Promise<void>;
}

/** Only a first question keeps its place empty. One that has failed is asked again behind what shows without it. */
const isNew = ({ isPending, isFetched }: Pick<UseQueryResult, 'isPending' | 'isFetched'>) => isPending && !isFetched;

/** All that the guest-messaging vendor knows of a stay. */
export function useCanaryStay(stay: Reservation): CanaryStay {
  const { hotelSlug, confirmationNumber, lastName } = getCanaryNavParams(stay, useAppSelector(selectEnvironment));
  const config = useCanaryConfig();
  const client = useQueryClient();
  const stayKey = [QueryKeys.GET_CANARY_STAY, hotelSlug, confirmationNumber, lastName] as const;

  /** Each lookup builds on what an earlier one has found, and waits for that. */
  const lookUp = <Found, Answer>(
    name: string,
    found: Found | undefined,
    ask: (vendor: GuestMessaging, found: Found) => Promise<Answer>,
  ) =>
    queryOptions({
      queryKey: [...stayKey, name],
      queryFn: askCanary(config, found && ((vendor) => ask(vendor, found))),
      retry: false,
      ...failOffline,
    });

  const hotel = useQuery(getCanaryHotelQuery(config, hotelSlug));
  const reservation = useQuery(
    lookUp('reservation', hotel.data, (vendor, found) =>
      vendor.getReservation(found, confirmationNumber, getCanaryReservationIdentifier(stay)),
    ),
  );
  const checkIn = useQuery(lookUp('check-in', reservation.data, (vendor, found) => vendor.getCheckInDetails(found)));
  const keys = useQuery(lookUp('keys', reservation.data, (vendor, found) => vendor.getMobileKeys(found)));
  const slug = reservation.data?.checkOut?.slug;
  const checkOut = useQuery(
    lookUp('check-out', hotel.data && slug ? { hotel: hotel.data, slug } : undefined, (vendor, found) =>
      vendor.getCheckOutDetails(found.hotel, found.slug),
    ),
  );

  return {
    hotel: hotel.data,
    reservation: reservation.data,
    checkInDetails: checkIn.data,
    mobileKeys: keys.data ?? [],
    checkOutDetails: checkOut.data,
    isLoading: isNew(checkIn) || isNew(keys) || (isNew(checkOut) && checkOut.isFetching),
    hasFailed: [hotel, reservation, checkIn].some(({ data, isFetched }) => isFetched && !data),
    refresh: async () => {
      if (!hotel.data) await hotel.refetch();
      await client.refetchQueries({ queryKey: stayKey, type: 'active' });
    },
  };
}
