/*
 * Turns search criteria into a record of the search and puts that record at the head of the list
 * in a member's preferences. buildRecentSearch makes the full record; addRecentSearch narrows it
 * to the kept fields, removes an earlier entry for the same search and cuts the list. Nothing is
 * sent or stored here, and the preferences passed in stay unchanged.
 */
import { SpecialRateType } from '@/content/constants';
import type { MemberPreferences, RecentSearch as KeptSearch } from '@/services/member/types';
import type { GoogleLocationResult } from '@/services/places/types';
import type { SearchCriteria } from '@/store/types/search';

/** A search as the loyalty service keeps it for a member. Entries that come back may lack any field. */
export interface RecentSearch {
  longitude?: number;
  latitude?: number;
  LatLong?: string;
  GoogleLocation: { MainText?: string; SecondaryText?: string };
  AdultCount: number;
  ChildCount: number;
  /**
   * Ages not yet chosen (null) are left out, so this can be shorter than ChildCount.
   */
  ChildAge: number[];
  CheckInDate: string;
  CheckOutDate: string;
  RoomCount: number;
  RateCode: string;
  CorporateCode?: string;
  GroupCode?: string;
  Location: string;
  PlaceId?: string;
}

const KEPT_AT_MOST = 4;

/**
 * Only undefined is dropped: an empty string, 0 and null stay in the record.
 */
const dropMissing = <T extends object>(record: T): T =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as T;

type Position = Pick<GoogleLocationResult, 'lat' | 'lng'>;

export function buildRecentSearch(criteria: SearchCriteria, position?: Position): RecentSearch {
  const { destination, specialRateType } = criteria;
  // A coupon goes only into the field of its own type: for a corporate code "X1", CorporateCode is
  // "X1" and GroupCode is "". If the coupon is empty, the matching field becomes undefined and
  // disappears.
  const getCode = (type: SpecialRateType) => (specialRateType === type ? criteria.coupon || undefined : '');
  return dropMissing({
    longitude: position?.lng,
    latitude: position?.lat,
    LatLong: position && `${position.lat},${position.lng}`,
    GoogleLocation: dropMissing({ MainText: destination.mainText, SecondaryText: destination.secondaryText }),
    AdultCount: criteria.adults,
    ChildCount: criteria.children,
    ChildAge: criteria.childrenAges.filter((age) => age !== null),
    CheckInDate: criteria.startDate,
    CheckOutDate: criteria.endDate,
    RoomCount: criteria.roomCount,
    RateCode: criteria.specialRate,
    CorporateCode: getCode(SpecialRateType.CORPORATE_CODE),
    GroupCode: getCode(SpecialRateType.GROUP_CODE),
    Location: destination.description,
    PlaceId: destination.placeId,
  });
}

const toKeptSearch = (search: RecentSearch): KeptSearch =>
  dropMissing({
    CheckInDate: search.CheckInDate,
    CheckOutDate: search.CheckOutDate,
    Location: search.Location,
    CorporateCode: search.CorporateCode,
    RoomCount: search.RoomCount,
    AdultCount: search.AdultCount,
    ChildCount: search.ChildCount,
    ChildAge: search.ChildAge,
    PlaceId: search.PlaceId,
    GoogleLocation: search.GoogleLocation,
    LatLong: search.LatLong,
    latitude: search.latitude,
    longitude: search.longitude,
  });

/**
 * Rooms, guests and codes don't count: the same place and days for 3 adults instead of 2 replace
 * the earlier entry.
 */
const isSameSearch = (a: Partial<KeptSearch>, b: KeptSearch): boolean =>
  a.Location === b.Location && a.CheckInDate === b.CheckInDate && a.CheckOutDate === b.CheckOutDate;

/** The member's preferences after a search: it comes first, and only once. */
export function addRecentSearch(preferences: MemberPreferences, search: RecentSearch): MemberPreferences {
  const added = toKeptSearch(search);
  const others = (preferences.RecentSearches ?? []).filter((kept) => !isSameSearch(kept, added));
  // The cut comes after the new search is in front: with four others kept, the last of them falls
  // out.
  return { ...preferences, RecentSearches: [added, ...others].slice(0, KEPT_AT_MOST) };
}
