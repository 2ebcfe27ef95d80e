/*
 * Picks the one stay that the home page shows and prepares its card, with what a press on the card
 * or on its heart does. The upcoming reservations are sorted by arrival, and useStayOfNow picks
 * one of them. A press then looks that stay up in the lists of current stays to choose between the
 * in-stay hub and the details page. The location lines serve both the card and the click event.
 */
import { useNavigation } from '@react-navigation/native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { usePropertyWishlist } from '@/booking/favourites/usePropertyWishlist';
import { buildStayInfo } from '@/booking/stays/buildStayInfo';
import { getUpcomingReservations } from '@/booking/stays/reservationLists';
import { useGetMemberReservations } from '@/booking/stays/useGetMemberReservations';
import { useStayOfNow } from '@/booking/stays/useStayOfNow';
import { useBrandIconUrl } from '@/content/appConfig/useBrandIconUrl';
import { DateUtils } from '@/content/dates/DateUtils';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import { writeCount } from '@/screens/stays/shared/guestSummary';
import { buildPartyLabelFromStayInfo } from '@/screens/stays/shared/StayCardContent';
import type { Reservation, ReservationProperty } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { createHomeUpcomingStayCardClickEvent } from '../homeEvents';

const compareArrivals = DateUtils.sortByDate<'checkInDate'>('checkInDate');

/**
 * Trims the texts and drops missing or blank ones: for those the empty array takes over, and
 * flatMap flattens it away. So " Berlin ", "" and undefined leave just "Berlin".
 */
const pickTexts = (texts: readonly (string | undefined)[]): string[] => texts.flatMap((text) => text?.trim() || []);

/** City, region and country; the hotel's name, or whatever else is known, where there is none of them. */
export function getLocationLines(
  { rooms }: Pick<Reservation, 'rooms'>,
  property?: Partial<ReservationProperty>,
): string[] {
  const hotel = pickTexts([property?.propertyCity, property?.propertyState, property?.propertyCountryCode]);
  // Never mixed: a room's address may be the guest's own.
  const lines = hotel.length > 0 ? hotel : pickTexts([rooms.cityName, rooms.state, rooms.countryCode]);
  // Past this point neither address gave anything. The first known text wins, the hotel's name
  // before the room's texts and the bare code; if all are blank, the list is empty.
  if (lines.length > 0) return lines;
  return pickTexts([property?.propertyName, rooms.roomDesc, rooms.roomTitle, rooms.propertyCode]).slice(0, 1);
}

/** The stay that the member is about, or the next one, and what its card does. */
export function useHomeUpcomingStayCard() {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const navigation = useNavigation();
  const language = useAppSelector(selectLanguage);
  const { reservations, properties, inStays } = useGetMemberReservations();
  const { isFavorite, isMutating, toggleFavorite } = usePropertyWishlist();

  const upcoming = getUpcomingReservations(reservations).sort((one, other) => compareArrivals(one.rooms, other.rooms));
  const stay = useStayOfNow(upcoming, properties);
  // The same pick among inStays alone, which a press compares with the stay on the card.
  const hubStay = useStayOfNow(inStays, properties);
  const brandIconUrl = useBrandIconUrl(stay?.rooms.brandId);
  // This return has to stay below all the hooks, since React needs them called in the same order
  // on every render. That is why the brand icon is asked for even when there is no stay.
  if (!stay) return { card: undefined, isMutating };

  const { confirmationNumber, rooms } = stay;
  // The key is brand id and property code joined without a separator. A stay whose hotel isn't in
  // the map leaves property undefined, and the uses below allow for that.
  const property = properties?.[rooms.brandId + rooms.propertyCode];
  const locationLines = getLocationLines(stay, property);
  const stayInfo = buildStayInfo(stay, language);

  const handleCardPress = () => {
    // A list that isn't there counts as empty through the default value. Stays are matched by
    // confirmation number, so the lists needn't share the same objects.
    const isListedIn = (stays: readonly Reservation[] = []) =>
      stays.some((one) => one.confirmationNumber === confirmationNumber);
    // The hotel's day may end before or after the phone's.
    const isUnderWay = isListedIn(reservations.current) && isListedIn(inStays);
    // The event is sent before navigating, and its cardUrl follows the same isUnderWay as the
    // navigation below, so the two must change together. For a future stay C1 it ends in "/C1".
    dispatchEvent(
      createHomeUpcomingStayCardClickEvent({
        cardText: [t('explore.upcomingStay.sectionLabel'), ...locationLines].join(' ').trim(),
        cardUrl: isUnderWay ? Screens.InStays : `${Screens.UpcomingStayDetails}/${confirmationNumber}`,
        headerText: 'Your Upcoming Stay',
      }),
    );
    if (!isUnderWay) return navigation.navigate(Screens.UpcomingStayDetails, { confirmationNumber });
    // The hub moves on to the next hotel by itself, but stays with a reservation that it is given.
    const params = hubStay?.confirmationNumber === confirmationNumber ? {} : { reservation: stay };
    // The hub sits inside nested navigators, hence the path from Tabs through MyStays to InStays.
    // With pop, a hub that is already in the stack is returned to instead of being opened a second
    // time.
    const hub = { screen: Screens.InStays, params, pop: true } as const;
    return navigation.navigate(Screens.Tabs, { screen: Screens.MyStays, params: hub });
  };

  return {
    card: {
      imageUrl: resolveAssetUrl(property?.imgurl, 'https:'),
      brandIconUrl,
      locationLines,
      partyDescription: buildPartyLabelFromStayInfo(stayInfo, t),
      nightsLabel: writeCount(stayInfo.nights, 'common.night', 'common.nights', t),
      stayDates: `${stayInfo.checkInDate} – ${stayInfo.checkOutDate}`,
      isFavorite: isFavorite(rooms.propertyCode),
    },
    handleCardPress,
    handleWishlistPress: () => void toggleFavorite(rooms.propertyCode),
    isMutating,
  };
}
