/*
 * Takes an earlier search up again by writing it into the booking state, and words its stay for
 * display. A press settles the dates first, then gathers all changes in one list, dispatches them
 * in order and leaves the screen last. Dates and destination are always replaced, the party only
 * as far as the search tells of it.
 */
import type { RecentSearch } from '@/booking/criteria/recentSearch';
import { useFirstDay } from '@/booking/dates/useSameDayBookingConfig';
import { useLocale } from '@/content/useLocale';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import * as booking from '@/store/slices/bookingSlice';
import type { Destination } from '@/store/types/search';

import { useLeaveSearch } from '../useLeaveSearch';
import { describeStay, getStayToSearch } from './recentStay';

/**
 * The || falls back to Location for empty texts too, not just for missing ones.
 */
const readDestination = (search: Partial<RecentSearch>): Destination => {
  const { Location = '', GoogleLocation, PlaceId: placeId, latitude, longitude } = search;
  return {
    description: Location,
    mainText: GoogleLocation?.MainText || Location,
    secondaryText: GoogleLocation?.SecondaryText || Location,
    placeId,
    latitude,
    longitude,
  };
};

/** What the search says of the party. What it leaves out stays as it is. */
const getPartyActions = ({ RoomCount, AdultCount, ChildCount, ChildAge = [] }: Partial<RecentSearch>) => [
  ...(RoomCount ? [booking.setRoomCount(RoomCount)] : []),
  ...(AdultCount ? [booking.setAdults(AdultCount)] : []),
  // By way of none, so that no child gets the age of one from the search before.
  ...(ChildCount === undefined ? [] : [booking.setChildren(0), booking.setChildren(ChildCount)]),
  ...ChildAge.map((age, index) => booking.setChildAge({ index, age })),
];

export function useRecentSearches() {
  const { t } = useLocale();
  const language = useAppSelector(selectLanguage);
  const dispatch = useAppDispatch();
  const leaveSearch = useLeaveSearch();
  const firstDay = useFirstDay();

  const handleRecentSearchPress = (search: Partial<RecentSearch>) => {
    // With 2026-05-04 as firstDay, a stay from 2026-05-03 gives way to the initial dates, while
    // one from 2026-05-04 is kept.
    const { startDate, endDate } = getStayToSearch(search, firstDay);
    const actions = [
      booking.setStartDate(startDate),
      booking.setEndDate(endDate),
      booking.setDestination(readDestination(search)),
      booking.setSearchType('text'),
      booking.setUsedCurrentLocationForSearch(false),
      ...getPartyActions(search),
    ];
    // The order matters for the party: children go to none, then to their count, and only then get
    // their ages.
    for (const action of actions) dispatch(action);
    leaveSearch();
  };
  return {
    describeStay: (search: Partial<RecentSearch>) => describeStay(search, language, t),
    handleRecentSearchPress,
  };
}
