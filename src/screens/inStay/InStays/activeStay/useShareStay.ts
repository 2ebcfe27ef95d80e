/*
 * Turns a stay into a link to its hotel with dates and party filled in, and hands it to the
 * platform's share function as a translated message. The returned handler does nothing without a
 * stay or an endpoint.
 */
import { buildPropertyShareUrl, type SharedSearch } from '@/booking/sharing/propertyShare';
import { useToast } from '@/components/toast/useToast';
import { useLocale } from '@/content/useLocale';
import { share } from '@/platform/share/share';
import type { Reservation } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig } from '@/store/slices/appSlice';

/**
 * The counts are converted with a fallback for anything that gives 0 or NaN: '2' rooms become 2,
 * while a missing or '0' count becomes 1 room or 1 adult. Children fall back to 0, as a party may
 * have none.
 */
const buildSharedSearch = ({ rooms }: Reservation): SharedSearch => ({
  startDate: rooms.checkInDate,
  endDate: rooms.checkOutDate,
  roomCount: Number(rooms.noOfRooms) || 1,
  adults: Number(rooms.noOfAdults) || 1,
  children: Number(rooms.noOfChildren) || 0,
  bringingPets: false,
  bookWithPoints: false,
});

/** Sends others to the hotel's page, with the days and party of the stay. */
export function useShareStay(stay: Reservation | undefined, propertyName: string) {
  const { t } = useLocale();
  const { showSuccessToast } = useToast();
  const { endpoint } = useAppSelector(selectEnvironmentConfig);
  return async () => {
    if (!stay || !endpoint) return;
    const fullUrl = buildPropertyShareUrl({ hotelCode: stay.rooms.propertyCode }, endpoint, buildSharedSearch(stay));
    try {
      // Only the outcome 'copied' gets a toast. A rejected share is logged and goes no further, so
      // the handler's caller doesn't see it.
      const outcome = await share({ message: t('stays.inStays.share.message', { propertyName, fullUrl }) });
      if (outcome === 'copied') showSuccessToast(t('common.copied'));
    } catch (failure) {
      console.error('Failed to share stay:', failure);
    }
  };
}
