/*
 * Expands ten short rows into the first page of a review answer. A row holds only what differs
 * between reviews; the conversion adds identifiers, timestamps and constants and turns whatever is
 * left out into null. The rows keep their order, so they have to be written with the newest answer
 * first. The paging numbers are fixed: 128 reviews at ten a page make 13 pages, the last with
 * eight.
 */
import type { PropertyReview, PropertyReviewsResponse } from '../../search/types';

/**
 * Used both as the property of the answer and as the first part of each interaction ID, so the two
 * cannot drift apart.
 */
const HOTEL = '51741';
/**
 * Spread into a row, it sets state and country together. A row may also give just the country, as
 * the first does, or neither.
 */
const california = { state: 'California', country: 'United States' };

/**
 * Optional fields become null in the review, so the rows can show guests without level, place,
 * comment or activities.
 */
interface ReviewRow {
  /**
   * Appears in the survey ID and twice in the interaction ID, so it should differ from row to row.
   */
  id: string;
  name: string;
  /** The stay's last day, as "20250705". */
  stay: string;
  /** When the hotel answered. */
  response: string;
  /** Overall, service, cleanliness, guest room, value. */
  scores: [number, number, number, number, number];
  level?: string;
  state?: string;
  country?: string;
  comment?: string;
  /**
   * One string for the whole log: entries are separated by semicolons, and each starts with its
   * time in brackets.
   */
  activities?: string;
}

/**
 * The count has to stay in step with the page size of ten given below. Scores come in half points,
 * and some comments contain line breaks and blank lines, which lets the sample show how long texts
 * are laid out.
 */
const rows: ReviewRow[] = [
  {
    id: '332139014',
    name: 'Sample, Ada',
    stay: '20250705',
    response: '2025-07-06 10:25:34',
    scores: [5, 5, 5, 5, 5],
    country: 'United States',
    comment: 'Great stay, thank you',
  },
  {
    id: '322603426',
    name: 'Sample, Ben',
    stay: '20250502',
    response: '2025-05-04 11:45:56',
    scores: [3.5, 3.5, 3.5, 4, 4.5],
    ...california,
    comment:
      'The room was quiet and the bed was good.\n\nBreakfast ran out of fruit before nine, and nobody brought more.\n' +
      'For the price we paid, we would still come again with the whole family.',
  },
  {
    id: '322371975',
    name: 'Sample, Cleo',
    stay: '20250502',
    response: '2025-05-03 21:59:24',
    scores: [3, 2.5, 3, 3, 2.5],
    level: 'Platinum',
    ...california,
    comment: 'The elevator was out of order for a day.',
    activities:
      '[2025-05-03 08:12:04] Alert created; [2025-05-03 08:12:05] Alert status set to New; ' +
      '[2025-05-03 12:00:00] Alert escalated; [2025-05-03 12:00:01] Alert assigned to the hotel',
  },
  {
    id: '322403084',
    name: 'Sample, Dov',
    stay: '20250501',
    response: '2025-05-03 14:50:55',
    scores: [3.5, 3, 4, 4, 5],
    ...california,
    comment:
      'Good value close to the beach. Check-in took a good while because only one clerk was at the desk in the evening.',
  },
  {
    id: '322353180',
    name: 'Sample, Edda',
    stay: '20250502',
    response: '2025-05-03 13:14:27',
    scores: [5, 5, 5, 5, 5],
    comment:
      'Everybody was kind from the first minute to the last. The pool was warm all day, and the room looked as if it were brand new.',
  },
  {
    id: '322293807',
    name: 'Sample, Finn',
    stay: '20250501',
    response: '2025-05-02 11:21:59',
    scores: [5, 5, 5, 5, 5],
    level: 'Blue',
    ...california,
    comment: 'Clean, quiet and well located.',
  },
  {
    id: '322269049',
    name: 'Sample, Gil',
    stay: '20250501',
    response: '2025-05-02 11:10:20',
    scores: [5, 5, 5, 5, 5],
    level: 'Blue',
    ...california,
  },
  {
    id: '322378008',
    name: 'Sample, Hana',
    stay: '20250430',
    response: '2025-05-01 10:11:53',
    scores: [4.5, 4, 2.5, 4, 3.5],
    comment:
      'We stayed three nights and mostly liked it.\n\nThe good: friendly people, a large room, free parking right at the door.\n\n' +
      'The less good: the bathroom had not been cleaned well when we arrived, and we had to ask twice for fresh towels. ' +
      'Once we had spoken with the manager everything was put right within the hour, with a proper apology.',
  },
  {
    id: '322358083',
    name: 'Sample, Ivo',
    stay: '20250428',
    response: '2025-04-29 12:09:27',
    scores: [5, 5, 5, 5, 5],
    level: 'Blue',
    ...california,
    comment: 'We will be back next summer with our friends.',
  },
  {
    id: '322266453',
    name: 'Sample, Juno',
    stay: '20250427',
    response: '2025-04-29 03:01:17',
    scores: [4.5, 5, 4.5, 5, 5],
    level: 'Blue',
    ...california,
    comment: 'Lovely breakfast room.',
  },
];

/**
 * The names taken out here are used directly; level, comment and activities stay together in the
 * rest object.
 */
function toReview({ id, name, stay, response, scores, state, country, ...texts }: ReviewRow): PropertyReview {
  // The date before the space also dates the created and updated times, fixed at 00:30 and 23:30.
  // Every answer in the rows falls between them, so the three times stay in order.
  const [day] = response.split(' ');
  // The order must follow the one given for the scores, since all five are plain numbers and a
  // swap would go unnoticed. The second row gives guest room 4 and value 4.5.
  const [rating, service, cleanliness, guestroom, value] = scores;
  // The first row's interaction ID is '51741~STAY332139014~20250705~STAY332139014'. The member
  // location joins what is there: 'California, United States', just 'United States', or null when
  // both are missing, because the empty string from the join is falsy.
  return {
    reviewsSurveyId: id,
    reviewsInteractionId: [HOTEL, `STAY${id}`, stay, `STAY${id}`].join('~'),
    reviewsGuestName: name,
    reviewsGuestStateProvince: state ?? null,
    reviewsGuestCountry: country ?? null,
    reviewsGuestRewardsLevel: texts.level ?? null,
    reviewsGuestResponseDate: `${response}.000`,
    reviewsCreatedTimestamp: `${day} 00:30:00.000`,
    reviewsUpdatedTimestamp: `${day} 23:30:00.000`,
    reviewsRating: rating,
    reviewsService: service,
    reviewsCleanliness: cleanliness,
    reviewsGuestroom: guestroom,
    reviewsValue: value,
    reviewsMainComment: texts.comment ?? null,
    reviewsMainCommentEnglishTranslation: null,
    reviewsRapidResponseComment: null,
    reviewsActivities: texts.activities ?? null,
    reviewsSurveyStatus: 'COMPLETED',
    reviewsOptInFlag: 'Yes',
    reviewsMemberLocation: [state, country].filter(Boolean).join(', ') || null,
  };
}

/** The newest ten reviews of a hotel that has 128. */
export const mockPropertyReviewsResponse: PropertyReviewsResponse = {
  data: {
    version: '1.0.0',
    searchProperties: {
      properties: {
        propertyId: HOTEL,
        brand: null,
        pagination: { totalRecords: 128, totalPages: 13, currentPage: 1, pageSize: 10 },
        reviews: rows.map(toReview),
      },
    },
  },
};
