/*
 * Answers the search for hotels near a point, the record of one hotel, its guest reviews, and the
 * filtered catalogue. The handlers read the fields of the request, and plain functions turn these
 * into the whole answer. Nothing is kept between requests. Failures differ: the hotel search and
 * the single record return a booking error, while reviews and catalogue return empty lists with a
 * total of zero.
 */
import { Hono } from 'hono';

import { describeFoundHotel, describeHotelRecord } from '../answers/property';
import { getPicturePath } from '../pictures/addresses';
import type { Company } from '../company';
import { readFields, readFlag, readNumber, readText, type Fields } from '../request';
import { makeBookingError } from '../serviceErrors';
import { toIso } from '../world/dates';
import { findHotel, findHotelsNear, getHotelPath, hotels, type FoundHotel, type Hotel } from '../world/hotels';
import { getReviews, type Review } from '../world/reviews';

/**
 * Distances are computed in miles, so other units are converted on the way in and back on the way
 * out.
 */
const MILES_PER_KILOMETRE = 0.621371;
/**
 * Both the usual page size and its upper limit.
 */
const HOTELS_AT_MOST = 200;

/** How many of the hotels have each amenity, as "POOL:14". */
function countAmenities(found: readonly FoundHotel[]): string[] {
  // Hotel and badge codes share one count. The caller passes the hotels of the current page, so
  // the numbers describe that page and not the whole radius.
  const counts = new Map<string, number>();
  for (const { hotel } of found) {
    for (const code of [...hotel.amenityCodes, ...hotel.badgeCodes]) counts.set(code, (counts.get(code) ?? 0) + 1);
  }
  return [...counts].map(([code, count]) => `${code}:${count}`);
}

function searchHotels(fields: Fields) {
  const latitude = readNumber(fields, 'latitude', 0);
  const longitude = readNumber(fields, 'longitude', 0);
  const distanceUnit = readText(fields, 'distanceUnit') || 'mile';
  const radius = readNumber(fields, 'radius', 15);
  // Every unit but "kilometer" counts as miles. A radius of 10 kilometres searches 6.21 miles, and
  // each hotel's miles are divided by the same factor to give kilometres again.
  const milesPerUnit = distanceUnit === 'kilometer' ? MILES_PER_KILOMETRE : 1;
  const perPage = Math.min(HOTELS_AT_MOST, readNumber(fields, 'recordsPerPage', HOTELS_AT_MOST));
  // Pages count from 1, and lower numbers are read as 1. Page 3 with 20 hotels each starts at
  // index 40.
  const start = (Math.max(1, readNumber(fields, 'pageNumber', 1)) - 1) * perPage;
  const all = findHotelsNear(latitude, longitude, radius * milesPerUnit);
  const found = all.slice(start, start + perPage);
  // A page past the end gets the same error as a place without hotels, although the total would
  // not be zero.
  if (found.length === 0) return makeBookingError('111', 'No hotels found');
  return {
    status: 'OK',
    radius: String(radius),
    distanceUnit,
    latitude: String(latitude),
    longitude: String(longitude),
    inLanguageCity: null,
    inLanguageState: null,
    inLanguageCountry: null,
    searchURL: null,
    availability: {
      hostBrand: { availabilityCount: 0, totalPropertyCount: all.length, amenitylist: null, availability: [] },
      altSell: {
        availabilityCount: found.length,
        totalPropertyCount: all.length,
        amenitylist: null,
        availability: found.map(({ hotel, miles }) => describeFoundHotel(hotel, miles / milesPerUnit)),
      },
      amenities: {
        availabilityCount: 0,
        totalPropertyCount: 0,
        amenitylist: countAmenities(found),
        availability: null,
      },
    },
  };
}

function findProperty(fields: Fields, origin: string) {
  const hotel = findHotel(readText(fields, 'propertyId'));
  if (!hotel) return makeBookingError('111', 'Property not found');
  // Amenities are included unless the request turns them off; a flag that is not given counts as
  // true.
  const record = describeHotelRecord(hotel, {
    hasAmenities: readFlag(fields, 'isAmenitiesNeeded') ?? true,
    hasRoomAmenities: readFlag(fields, 'isRoomAmenitiesNeeded') ?? true,
  });
  return {
    status: 'OK',
    errmsg: null,
    statusCode: null,
    errorCode: null,
    errorMessage: null,
    properties: [{ ...record, imageUrl: origin + getPicturePath(hotel, 'facade') }],
    hit: 'local',
  };
}

/**
 * The minutes are fixed, so only day and hour vary: hour 8 ends in "08:15:00.000".
 */
const toTimestamp = (day: number, hour: number): string => `${toIso(day)} ${String(hour).padStart(2, '0')}:15:00.000`;

/**
 * The interaction id joins four parts with "~", among them a day three days before the review,
 * without its dashes. The hours put creation before response and response before update on the
 * same day. A location with neither region nor country becomes null rather than an empty text.
 */
const describeReview = (hotel: Hotel, review: Review) => ({
  reviewsSurveyId: String(review.id),
  reviewsInteractionId: [
    hotel.code,
    `R${review.id}LC`,
    toIso(review.day - 3).replaceAll('-', ''),
    `R${review.id}LC`,
  ].join('~'),
  reviewsGuestName: review.guest,
  reviewsGuestStateProvince: review.region,
  reviewsGuestCountry: review.country,
  reviewsGuestRewardsLevel: review.level,
  reviewsGuestResponseDate: toTimestamp(review.day, 10),
  reviewsCreatedTimestamp: toTimestamp(review.day, 8),
  reviewsUpdatedTimestamp: toTimestamp(review.day, 12),
  reviewsRating: review.rating,
  reviewsService: review.service,
  reviewsCleanliness: review.cleanliness,
  reviewsGuestroom: review.room,
  reviewsValue: review.value,
  reviewsMainComment: review.comment,
  reviewsMainCommentEnglishTranslation: null,
  reviewsRapidResponseComment: review.answer,
  reviewsActivities: null,
  reviewsSurveyStatus: 'COMPLETED',
  reviewsOptInFlag: 'Yes',
  reviewsMemberLocation: [review.region, review.country].filter(Boolean).join(', ') || null,
});

/** The live app asks with a graph query, the mock flavour with plain fields. */
function readReviewsQuestion(fields: Fields) {
  // Parameters nested in the graph query win; without them the plain fields are read. Below, the
  // nested name of a value is tried first and the plain name second. The page size stays between 1
  // and 50, with 10 as the usual one.
  const variables = fields.variables as { searchParameters?: Fields } | undefined;
  const asked = variables?.searchParameters ?? fields;
  // Plain requests have no sortBy object; the empty one lets the reads below fall through to
  // sortKey and sortOrder.
  const sortBy = (asked.sortBy ?? {}) as Fields;
  return {
    propertyId: readText(asked, 'reviewsPropertyId') || readText(asked, 'propertyId'),
    isByRating: (readText(sortBy, 'sortingKey') || readText(asked, 'sortKey')) === 'reviewsOsatAverage',
    isRising: (readText(sortBy, 'sortOrder') || readText(asked, 'sortOrder')) === 'ASC',
    page: Math.max(1, readNumber(asked, 'page', 1)),
    pageSize: Math.min(50, Math.max(1, readNumber(asked, 'limit', readNumber(asked, 'pageSize', 10)))),
  };
}

function listReviews(fields: Fields, today: number) {
  const { propertyId, isByRating, isRising, page, pageSize } = readReviewsQuestion(fields);
  const hotel = findHotel(propertyId);
  // An unknown hotel is treated like one without reviews, so the answer keeps its usual shape.
  const reviews = hotel ? getReviews(hotel, today) : [];
  const direction = isRising ? 1 : -1;
  // Sorts a copy, so the list from getReviews stays as it was. Without "ASC" the order falls,
  // which puts the newest or best first. Equal ratings are ordered newest first in either
  // direction: of two reviews rated 5, day 12 comes before day 10.
  const ordered = reviews.toSorted((one, other) =>
    isByRating ? (one.rating - other.rating) * direction || other.day - one.day : (one.day - other.day) * direction,
  );
  // Page 2 of size 10 takes indexes 10 to 19; a page past the end is empty. The totals count the
  // whole list, so 23 reviews make 3 pages.
  const shown = ordered.slice((page - 1) * pageSize, page * pageSize);
  return {
    data: {
      version: '1.0.0',
      searchProperties: {
        properties: {
          propertyId,
          brand: null,
          pagination: {
            totalRecords: reviews.length,
            totalPages: Math.ceil(reviews.length / pageSize),
            currentPage: page,
            pageSize,
          },
          reviews: hotel ? shown.map((review) => describeReview(hotel, review)) : [],
        },
      },
    },
  };
}

/**
 * Takes the hotel's record without amenities and adds position, address and path. The keys that
 * follow the spread replace those of the same name in the record.
 */
const describeCatalogued = (hotel: Hotel) => ({
  ...describeHotelRecord(hotel, { hasAmenities: false, hasRoomAmenities: false }),
  location: { latitude: hotel.latitude, longitude: hotel.longitude },
  address: {
    address1: hotel.street,
    address2: '',
    city: hotel.town,
    state: hotel.regionName,
    stateCode: hotel.regionCode,
    postalCode: hotel.postalCode,
    country: hotel.countryName,
    countryCode: hotel.countryCode,
  },
  uniqueUrl: getHotelPath(hotel),
});

/**
 * A set keeps the first appearance of each value, so the order follows the hotels.
 */
const distinct = (name: string, values: string[]) => ({ name, values: [...new Set(values)] });

/** The catalogue of all hotels: every condition that is given must hold. */
function searchCatalogue(fields: Fields) {
  // Unlike the reviews, conditions beside searchParameters are not read. A request without that
  // object matches the whole catalogue.
  const variables = fields.variables as { searchParameters?: Fields } | undefined;
  const asked = variables?.searchParameters ?? {};
  // A condition that is missing, empty or not a list lets every hotel pass. Within one list a
  // single match is enough, and wanted values are compared as text, so the number 123 matches
  // "123".
  const holds = (name: string, value: string) => {
    const wanted = asked[name];
    return !Array.isArray(wanted) || wanted.length === 0 || wanted.map(String).includes(value);
  };
  // Lowered before it is looked for as a part of the hotel's path; an empty text sets no
  // condition.
  const subUrl = readText(asked, 'uniqueSubUrl').toLowerCase();
  const found = hotels.filter(
    (hotel) =>
      holds('propertyIds', hotel.code) &&
      holds('countryCodes', hotel.countryCode) &&
      holds('stateCodes', hotel.regionCode) &&
      holds('cities', hotel.town) &&
      holds('brandIds', hotel.brand.code) &&
      (!subUrl || getHotelPath(hotel).includes(subUrl)),
  );
  // Paging affects only the listed properties. The total and the distinct values cover all
  // matches, so a caller can ask for them with the usual limit of one hotel.
  const offset = readNumber(asked, 'offset', 0);
  const shown = found.slice(offset, offset + readNumber(asked, 'limit', 1));
  return {
    data: {
      searchProperties: {
        totalCount: found.length,
        distinctCollection: [
          distinct(
            'hotel.brand_id',
            found.map((hotel) => hotel.brand.code),
          ),
          distinct(
            'hotel.country_code',
            found.map((hotel) => hotel.countryCode),
          ),
          distinct(
            'hotel.searchable_amenities',
            found.flatMap((hotel) => hotel.amenityCodes),
          ),
        ],
        properties: shown.map(describeCatalogued),
      },
    },
  };
}

export const createSearchRoutes = ({ getToday }: Company) =>
  new Hono()
    .on(['GET', 'POST'], '/getMultiPropertySearch', async (context) =>
      context.json(searchHotels(await readFields(context))),
    )
    .on(['GET', 'POST'], '/property/search', async (context) =>
      context.json(findProperty(await readFields(context), new URL(context.req.url).origin)),
    )
    .on(['GET', 'POST'], '/property/reviews-service', async (context) =>
      context.json(listReviews(await readFields(context), getToday())),
    )
    .post('/property/collection-hotel', async (context) => context.json(searchCatalogue(await readFields(context))));
