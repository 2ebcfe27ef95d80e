/*
 * Derives the property list from the sample search, so that both describe the same hotels in the
 * same order. Each hotel passes through one function that gathers its picture, logo, page address
 * and news. Tables keyed by hotel code hold what differs between hotels, and a few codes are
 * handled in the functions themselves. Adding a hotel to the search needs a picture entry here as
 * well.
 */
import { settings } from '@/platform/settings/settings';

import type { MultiPropertySearchItem } from '../../search/types';

import { brandNames, multiPropertySearchDocument } from './multiPropertySearch';

/**
 * These brands use their color logo as the white one too; the others have a second file ending in
 * _rev.
 */
const brandsWithOneLogo = ['CV', 'OV', 'TV'];

/**
 * The keys are part of the image file names, the values begin the alternative text. The empty
 * value for the lobby leaves that text empty, as for hotel 59040.
 */
const subjects = { exterior_view: 'The exterior', guest_room: 'A guest room', lobby_view: '' };

/** What each hotel's picture shows, and how it is cropped. */
const pictures: Record<string, [subject: keyof typeof subjects, crop?: string]> = {
  '12674': ['exterior_view'],
  '11316': ['exterior_view'],
  '53030': ['guest_room', '5955:3970'],
  '53031': ['guest_room'],
  '09822': ['exterior_view', '3000:2000'],
  '59040': ['lobby_view'],
  '28373': ['exterior_view', '3000:2000'],
  '53033': ['guest_room'],
  '06494': ['guest_room', '7893:5262'],
  '28257': ['exterior_view'],
  '20534': ['exterior_view', '3000:2000'],
  '58697': ['exterior_view'],
  '21116': ['exterior_view', '7158:4772'],
  '53034': ['guest_room'],
  '00689': ['exterior_view', '2991:1994'],
  '53028': ['guest_room'],
  '15365': ['exterior_view'],
  '14141': ['exterior_view'],
  '07927': ['exterior_view', '3000:2000'],
  '15103': ['exterior_view'],
  '28814': ['exterior_view', '3000:2000'],
  '04856': ['exterior_view'],
  '10921': ['exterior_view'],
};
/**
 * Hotels that are not listed get an empty caption, not a missing one.
 */
const withCaption = ['12674', '11316', '09822', '28257', '00689', '15103', '04856', '10921'];

/** Hotels that this list calls otherwise than the search does. */
const otherNames: Record<string, string> = {
  '06494': 'Tavrel Inn by Zandoro Morrisville',
  '04856': 'Tavrel Inn by Zandoro Raleigh South Conference Center',
};

/**
 * The spaces around the second headline are passed on untrimmed.
 */
const notices: Record<string, { headlineText: string; notificationText: string }> = {
  '53028': {
    headlineText: 'Special Notice',
    notificationText:
      'The fitness center and the business center are closed for renovation. We are sorry for any inconvenience this causes.',
  },
  '10921': {
    headlineText: ' Special Notice ',
    notificationText:
      'The hotel is being renovated from March 3 to November 28, 2025. You may hear some noise on weekdays until the evening.',
  },
};

/**
 * Takes the name as an argument because this list may call the hotel otherwise than the search
 * item does.
 */
function describeImage({ hotelCode, brand, city }: MultiPropertySearchItem, name: string) {
  // Each hotel needs an entry; without one this line throws while the module loads.
  const [subject, crop] = pictures[hotelCode]!;
  const folder = `/content/dam/property-images/en-us/${brand}/us/nc/${city}/${hotelCode}`.toLowerCase();
  const file = `${hotelCode}_${subject}_1.${hotelCode === '06494' ? 'jpeg' : 'jpg'}`;
  // Left open at the end so that each screen size can add its width. Hotel 53030 gets
  // '?crop=5955:3970;*,*&downsize=' and then '210:*'; hotel 12674, without a crop, goes straight
  // to '?downsize='.
  const path = `${folder}/${file}?${crop ? `crop=${crop};*,*&` : ''}downsize=`;
  // Seven zeros and a code of five digits make up the twelve characters of the last group in the
  // asset ID.
  return {
    desktop: `${path}210:*`,
    tablet: `${path}180:*`,
    mobile: `${path}720:*`,
    altText: subjects[subject] && `${subjects[subject]} of ${name} in ${city}, North Carolina.`,
    caption: withCaption.includes(hotelCode) ? `Welcome to ${name}` : '',
    assetID: `5b2e8c14-93af-4d60-8e71-0000000${hotelCode}`,
    isHighResolution: false,
  };
}

function describeLogo(brand: string) {
  // Lower case is for the paths only; the name and the one-logo list are looked up with the brand
  // as given.
  const code = brand.toLowerCase();
  const path = `/content/dam/images/global/logos/${code}_logo`;
  return {
    logoAltText: `${brandNames[brand as keyof typeof brandNames]} Zandoro`,
    logoColorPath: `${path}.svg`,
    logoWhitePath: brandsWithOneLogo.includes(brand) ? `${path}.svg` : `${path}_rev.svg`,
    logoLink: `/content/zor-ecomm-responsive/en-us/${code}/home`,
  };
}

/**
 * Only hotel 58697 counts as renovated, with year and dates filled in. For a hotel without a
 * notice the spread of undefined adds nothing, so the notification key is absent rather than null.
 */
function describeNews(hotelCode: string) {
  const isRenovated = hotelCode === '58697';
  const notice = notices[hotelCode];
  return {
    propertyAttributes: {
      propertyNew: false,
      propertyRenovated: isRenovated,
      propertyUnderRenovation: false,
      newRenovateYear: isRenovated ? '2025' : '',
      newRenovateStartDate: isRenovated ? '2025-03-20' : '',
      newRenovateEndDate: isRenovated ? '2026-03-20' : '',
      isPriceTag: false,
      priceTagStartDate: '',
      priceTagEnddate: '',
    },
    ...(notice && {
      notification: {
        ...notice,
        ctaText: '',
        ctaLink: '',
        ctaOpenNewWindow: false,
        hideAlertIcon: false,
        notificationStartDate: '',
        notificationEndDate: '',
        isAlertAuthored: true,
      },
    }),
  };
}

function describeHotel(hotel: MultiPropertySearchItem, index: number) {
  const { hotelCode, city, state, country, postalCode } = hotel;
  const name = otherNames[hotelCode] ?? hotel.hotelName;
  // The page of 04856 follows its longer name: '-raleigh-south/overview' becomes
  // '-raleigh-south-conference-center/overview'. Hotel 06494 also has another name here but keeps
  // the page from the search.
  const page =
    hotelCode === '04856' ? hotel.uniqueUrl.replace('/overview', '-conference-center/overview') : hotel.uniqueUrl;
  // The phone ends in the same digits as in the search, since both add 10 to the same index.
  return {
    image: describeImage(hotel, name),
    name,
    overviewPath: `${settings.webHosts.prod}/${page}`,
    address1: '',
    address2: '',
    city,
    state,
    country,
    postalCode,
    phone: `+1-919-555-01${index + 10}`,
    headline: `Stay close to everything in ${city}, North Carolina`,
    orsId: '',
    params: false,
    isCrossSell: false,
    brandLogo: describeLogo(hotel.brand),
    availabilityCalendar: { enabled: true, minStay: 1, minStayMessage: 'Minimum length of stay required' },
    ...describeNews(hotelCode),
  };
}

/** The hotels of the sample search, in its order: only that tells which is which. */
export const propertyDataListDocument = {
  error: false,
  hotels: multiPropertySearchDocument.availability.altSell.availability!.map(describeHotel),
};
