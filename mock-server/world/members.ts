import { MemberProfileCodes } from '@/services/member/MemberProfileCodes';
import type { ActivityTransaction } from '@/services/member/types';

import { findTown, type Town } from '../places/gazetteer';
import { describeTown } from '../places/places';
import { makeSeed } from './chance';
import { toIso } from './dates';
import { findHotelsNear } from './hotels';
import { DECLINED_CARD, makeCard, type PaymentCard } from './wallet';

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

/** A level on trial: the member keeps it with so many nights more than there were at its beginning. */
export type Challenge = { code: string; target: number; nightsBefore: number };

/** By which way a member has joined, as the app said. */
export type Enrolment = {
  enrollmentCode: string;
  enrollmentLocation: string;
  enrollmentSourceCode: string;
  enrollmentDeviceTypeCode: string;
  promotionCode: string;
};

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
  /** What has changed the points since the sample's day, newest first. */
  activity: ActivityTransaction[];
  addresses: Address[];
  emails: Email[];
  phones: Phone[];
  aliases: Alias[];
  preferences: Preference[];
  /** Codes of the lists that the member is on: the paid subscription is one. */
  lists: string[];
  cards: string[];
  /** Payment cards; the first one is used unless the guest chooses another. */
  wallet: readonly PaymentCard[];
  /** Of the casino partner's programme. */
  isCaesarsRewardsMember: boolean;
  favorites: string[];
  recentSearches: { [field: string]: unknown }[];
  filterCriteria: { [field: string]: unknown }[];
  /** By the codes of those that the member has registered for: the nights before that. */
  promotions: { [code: string]: number };
  challenge?: Challenge;
  /** Where the sample stays are. */
  home: { latitude: number; longitude: number };
  /** A member who has only just joined. */
  isNew: boolean;
  enrolment?: Enrolment;
};

/** What guests tell when they join. */
export type Newcomer = Partial<
  Pick<Member, 'firstName' | 'lastName' | 'addresses' | 'phones' | 'preferences' | 'enrolment'>
>;

/** With the year's nights that each takes, and how many points more a stay brings there, in hundredths. */
export const levels = [
  { code: 'B', name: 'Blue', nights: 0, bonus: 0 },
  { code: 'G', name: 'Gold', nights: 5, bonus: 10 },
  { code: 'P', name: 'Platinum', nights: 15, bonus: 15 },
  { code: 'D', name: 'Diamond', nights: 40, bonus: 20 },
  { code: 'T', name: 'Titanium', nights: 75, bonus: 25 },
] as const;

/** The types of the programme's credit card that open its rates. */
export const cardCodes: readonly string[] = ['ZRC', 'ZRCP', 'ZRCB', 'CZC', 'CZP'];
export const SUBSCRIPTION_LIST = 'ZRCORVIA';

type Sample = {
  firstName: string;
  lastName: string;
  level: LevelCode;
  points: number;
  nights: number;
  city: [name: string, country: string, region?: string];
  contact: [street: string, zip: string, phone: string];
  challenge?: Challenge;
  promotions?: { [code: string]: number };
  lists?: string[];
  cards?: string[];
  wallet?: readonly PaymentCard[];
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
    contact: ['418 Foster Street', '27701', '+19195550117'],
    isNew: true,
  },
  {
    firstName: 'Blake',
    lastName: 'Lindqvist',
    level: 'B',
    points: 8200,
    nights: 2,
    city: ['Orlando', 'US', 'FL'],
    contact: ['77 Rosalind Avenue', '32801', '+14075550163'],
  },
  {
    firstName: 'Ines',
    lastName: 'Carrow',
    level: 'B',
    points: 12_600,
    nights: 3,
    city: ['Chicago', 'US', 'IL'],
    contact: ['540 Lakeview Avenue', '60657', '+13125550171'],
    cards: ['ZRC'],
  },
  {
    firstName: 'Greta',
    lastName: 'Oduya',
    level: 'G',
    points: 26_400,
    nights: 9,
    city: ['Orlando', 'US', 'FL'],
    contact: ['12 Orchard Road', '32801', '+14075550142'],
    wallet: [makeCard('visa', '4242424242424242', '08/31'), makeCard('mastercard', '5555555555554444', '02/30')],
    isMilitary: true,
  },
  {
    firstName: 'Pavel',
    lastName: 'Moreno',
    level: 'P',
    points: 61_750,
    nights: 22,
    city: ['Chicago', 'US', 'IL'],
    contact: ['2210 Wabash Avenue', '60616', '+13125550128'],
    challenge: { code: 'PLATCHAL26', target: 8, nightsBefore: 17 },
    lists: [`${SUBSCRIPTION_LIST}1`],
    wallet: [makeCard('amex', '378282246310005', '11/30')],
  },
  {
    firstName: 'Dina',
    lastName: 'Halvorsen',
    level: 'D',
    points: 148_300,
    nights: 47,
    city: ['Berlin', 'DE'],
    contact: ['Fliederweg 8', '10115', '+493023125042'],
    challenge: { code: 'DIACHAL26', target: 10, nightsBefore: 44 },
    promotions: { WEEKENDER: 45 },
    cards: [MemberProfileCodes.PLENOR_PREMIER, 'ZRCP'],
    wallet: [makeCard('mastercard', '2223003122003222', '05/29')],
  },
  {
    firstName: 'Theo',
    lastName: 'Castellan',
    level: 'T',
    points: 412_900,
    nights: 96,
    city: ['London', 'GB'],
    contact: ['31 Priory Street', 'W1B 5AN', '+442079460815'],
    wallet: [makeCard('dinersclub', '30569309025904', '01/32'), makeCard('visa', DECLINED_CARD, '12/30')],
  },
  {
    firstName: 'Maren',
    lastName: 'Voss',
    level: 'T',
    points: 186_500,
    nights: 120,
    city: ['Chicago', 'US', 'IL'],
    contact: ['9 Mill Lane', '60614', '+13125550190'],
  },
  {
    firstName: 'Amos',
    lastName: 'Whitlock',
    level: 'B',
    points: 3100,
    nights: 1,
    city: ['Toronto', 'CA', 'ON'],
    contact: ['640 Dundas Street', 'M5H 2N2', '+14165550134'],
  },
  {
    firstName: 'Odile',
    lastName: 'Tremblay',
    level: 'G',
    points: 19_800,
    nights: 7,
    city: ['Montréal', 'CA', 'QC'],
    contact: ['85, rue des Tilleuls', 'H2X 1Y4', '+15145550176'],
    challenge: { code: 'GOLDCHAL26', target: 5, nightsBefore: 4 },
    cards: ['CZP'],
    wallet: [makeCard('visa', '4111111111111111', '09/30')],
  },
];

/** It follows from the address with which a member has joined, and stays the same when that address changes. */
export const makeMemberNumber = (email: string): string =>
  `${300_000_000 + (makeSeed(email.trim().toLowerCase()) % 99_999_999)}Z`;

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
  const [street, zip, phone] = sample.contact;
  const home = findTown(...city);
  const favorites = findHotelsNear(home.latitude, home.longitude, 12).slice(2, 6);
  return {
    number: makeMemberNumber(email),
    firstName,
    lastName,
    birthDate: isNew ? '' : '1984-05-17',
    enrolledOn: toIso(isNew ? today : today - 900),
    level,
    nights,
    points,
    activity: [],
    addresses: [
      {
        memberAddressId: 7001,
        typeCode: 'Home',
        address1: street,
        address2: '',
        city: home.name,
        stateCode: home.regionCode || 'NA',
        countryCode: home.countryCode,
        zip,
        order: 0,
      },
    ],
    emails: [{ memberEmailId: 7101, typeCode: 'Home', email, order: 0 }],
    phones: [{ memberPhoneId: 7201, typeCode: 'Mobile', phoneNumber: phone, order: 0 }],
    aliases: [],
    preferences: [...(isNew ? [] : consents(true)), ...(sample.isMilitary ? [military] : [])],
    lists: sample.lists ?? [],
    cards: sample.cards ?? [],
    wallet: sample.wallet ?? [],
    isCaesarsRewardsMember: false,
    favorites: isNew ? [] : favorites.map(({ hotel }) => hotel.code),
    recentSearches: isNew ? [] : [makeRecentSearch(home, today + 30)],
    filterCriteria: [],
    promotions: sample.promotions ?? {},
    challenge: sample.challenge,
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
export function enrol(email: string, today: number, told: Newcomer = {}): Member {
  const [first = 'Guest', last = 'Guest'] = (email.split('@')[0] ?? '').split(/[^\p{L}]+/u).filter(Boolean);
  const newcomer: Sample = {
    firstName: told.firstName || capitalise(first),
    lastName: told.lastName || capitalise(last),
    level: 'B',
    points: 0,
    nights: 0,
    city: ['Orlando', 'US', 'FL'],
    contact: ['1 Station Road', '32801', '+14075550100'],
    isNew: true,
  };
  const { addresses = [], phones = [], preferences = [], enrolment } = told;
  return {
    ...makeMember(newcomer, email, today),
    ...(addresses.length > 0 && { addresses }),
    ...(phones.length > 0 && { phones }),
    preferences,
    enrolment,
  };
}
