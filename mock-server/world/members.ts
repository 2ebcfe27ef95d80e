import { MemberProfileCodes } from '@/services/member/MemberProfileCodes';

import { findTown, type Town } from '../places/gazetteer';
import { describeTown } from '../places/places';
import { makeSeed } from './chance';
import { toIso } from './dates';
import { findHotelsNear } from './hotels';

export type Address = {
  memberAddressId: number;
  typeCode: string;
  address1: string;
  address2: string;
  city: string;
  stateCode: string;
  countryCode: string;
  zip: string;
  order: number;
};
export type Email = { memberEmailId: number; typeCode: string; email: string; order: number };
export type Phone = { memberPhoneId: number; typeCode: string; phoneNumber: string; order: number };
export type Alias = { memberAliasId: number; typeCode: string; partnerProgramCode: string; alias: string };
export type Preference = {
  memberPreferenceId: number;
  preferenceRuleCode: string;
  preferenceRuleDetailCode: string;
  value: string;
};

export type LevelCode = 'B' | 'G' | 'P' | 'D' | 'T';

export type Member = {
  number: string;
  firstName: string;
  lastName: string;
  birthDate: string;
  enrolledOn: string;
  level: LevelCode;
  /** Qualifying nights of this year. */
  nights: number;
  points: number;
  addresses: Address[];
  emails: Email[];
  phones: Phone[];
  aliases: Alias[];
  preferences: Preference[];
  /** Codes of the lists that the member is on: the paid subscription is one. */
  lists: string[];
  cards: string[];
  favorites: string[];
  recentSearches: { [field: string]: unknown }[];
  filterCriteria: { [field: string]: unknown }[];
  promotions: string[];
  /** Where the sample stays are. */
  home: { latitude: number; longitude: number };
  /** A member who has only just joined. */
  isNew: boolean;
};

export const levels = [
  { code: 'B', name: 'Blue', nights: 0 },
  { code: 'G', name: 'Gold', nights: 5 },
  { code: 'P', name: 'Platinum', nights: 15 },
  { code: 'D', name: 'Diamond', nights: 40 },
  { code: 'T', name: 'Titanium', nights: 75 },
] as const;

/** The types of the programme's credit card that open its rates. */
export const cardCodes: readonly string[] = ['ZRC', 'ZRCP', 'ZRCB'];
export const SUBSCRIPTION_LIST = 'ZRCORVIA';

type Sample = {
  firstName: string;
  lastName: string;
  level: LevelCode;
  points: number;
  nights: number;
  city: [name: string, country: string, region?: string];
  lists?: string[];
  cards?: string[];
  isMilitary?: true;
  isNew?: true;
};

const samples: readonly Sample[] = [
  {
    firstName: 'Nia',
    lastName: 'Newbury',
    level: 'B',
    points: 0,
    nights: 0,
    city: ['Durham', 'US', 'NC'],
    isNew: true,
  },
  { firstName: 'Blake', lastName: 'Lindqvist', level: 'B', points: 8200, nights: 2, city: ['Orlando', 'US', 'FL'] },
  {
    firstName: 'Greta',
    lastName: 'Oduya',
    level: 'G',
    points: 26_400,
    nights: 9,
    city: ['Orlando', 'US', 'FL'],
    isMilitary: true,
  },
  {
    firstName: 'Pavel',
    lastName: 'Moreno',
    level: 'P',
    points: 61_750,
    nights: 22,
    city: ['Chicago', 'US', 'IL'],
    lists: [`${SUBSCRIPTION_LIST}1`],
  },
  {
    firstName: 'Dina',
    lastName: 'Halvorsen',
    level: 'D',
    points: 148_300,
    nights: 47,
    city: ['Berlin', 'DE'],
    cards: [MemberProfileCodes.PLENOR_PREMIER, 'ZRCP'],
  },
  { firstName: 'Theo', lastName: 'Castellan', level: 'T', points: 412_900, nights: 96, city: ['London', 'GB'] },
];

const makeNumber = (email: string): string => `${300_000_000 + (makeSeed(email) % 99_999_999)}Z`;

const consents = (isOn: boolean): Preference[] =>
  ['CP_ZR_MARKETING', 'CP_3RD_PARTY_MARKETING', 'CP_ZR_SMS'].map((code, index) => ({
    memberPreferenceId: 9001 + index,
    preferenceRuleCode: 'CP',
    preferenceRuleDetailCode: code,
    value: String(isOn),
  }));

const military: Preference = {
  memberPreferenceId: 9010,
  preferenceRuleCode: 'MIL',
  preferenceRuleDetailCode: 'MILSTAT',
  value: 'Active',
};

function makeRecentSearch(town: Town, checkIn: number) {
  const { id, name, surroundings, latitude, longitude } = describeTown(town);
  const SecondaryText = surroundings.join(', ');
  return {
    CheckInDate: toIso(checkIn),
    CheckOutDate: toIso(checkIn + 2),
    Location: `${name}, ${SecondaryText}`,
    RoomCount: 1,
    AdultCount: 2,
    ChildCount: 0,
    ChildAge: [],
    PlaceId: id,
    GoogleLocation: { MainText: name, SecondaryText },
    LatLong: `${latitude},${longitude}`,
    latitude,
    longitude,
  };
}

function makeMember(sample: Sample, email: string, today: number): Member {
  const { firstName, lastName, level, points, nights, city, isNew = false } = sample;
  const home = findTown(...city);
  const favorites = findHotelsNear(home.latitude, home.longitude, 12).slice(2, 6);
  return {
    number: makeNumber(email),
    firstName,
    lastName,
    birthDate: isNew ? '' : '1984-05-17',
    enrolledOn: toIso(isNew ? today : today - 900),
    level,
    nights,
    points,
    addresses: [
      {
        memberAddressId: 7001,
        typeCode: 'Home',
        address1: '12 Orchard Road',
        address2: '',
        city: home.name,
        stateCode: home.regionCode || 'NA',
        countryCode: home.countryCode,
        zip: home.countryCode === 'US' ? '32801' : '10115',
        order: 0,
      },
    ],
    emails: [{ memberEmailId: 7101, typeCode: 'Home', email, order: 0 }],
    phones: [{ memberPhoneId: 7201, typeCode: 'Mobile', phoneNumber: '+14075550142', order: 0 }],
    aliases: [],
    preferences: [...(isNew ? [] : consents(true)), ...(sample.isMilitary ? [military] : [])],
    lists: sample.lists ?? [],
    cards: sample.cards ?? [],
    favorites: isNew ? [] : favorites.map(({ hotel }) => hotel.code),
    recentSearches: isNew ? [] : [makeRecentSearch(home, today + 30)],
    filterCriteria: [],
    promotions: [],
    home: { latitude: home.latitude, longitude: home.longitude },
    isNew,
  };
}

export const getSampleEmail = ({ firstName }: { firstName: string }): string =>
  `${firstName.toLowerCase()}@guests.example`;

export const makeSampleMembers = (today: number): Member[] =>
  samples.map((sample) => makeMember(sample, getSampleEmail(sample), today));

const capitalise = (word: string): string => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

/** Whoever signs in with an address that nobody has yet joins the programme with it. */
export function enrol(email: string, today: number, names: { firstName?: string; lastName?: string } = {}): Member {
  const [first = 'Guest', last = 'Guest'] = (email.split('@')[0] ?? '').split(/[^\p{L}]+/u).filter(Boolean);
  const newcomer: Sample = {
    firstName: names.firstName || capitalise(first),
    lastName: names.lastName || capitalise(last),
    level: 'B',
    points: 0,
    nights: 0,
    city: ['Orlando', 'US', 'FL'],
    isNew: true,
  };
  return makeMember(newcomer, email, today);
}
