/*
 * Checks what guests read about the hotels, mostly across all of them at once. The content of each
 * hotel is built a single time for a fixed day, and the first tests share it: they compare the
 * stories, count how common each feature is, and look for English left in the German version. The
 * last two tests go through requests to a company instead, for a film and for reviews.
 */
import { describePropertyContent } from './answers/propertyContent';
import { translate } from './german/translate';
import { ask, open, send } from './testing/guests';
import { parseDay } from './world/dates';
import { hotels } from './world/hotels';

/**
 * The dates in isRunning are written out to fit this day, so they have to move with it.
 */
const today = parseDay('2026-05-04')!;
const pages = hotels.map((hotel) => describePropertyContent(hotel, today));

test('no two hotels tell the same story', () => {
  // The town's name is taken out first, so that two stories which differ in nothing but the town
  // count as the same. Pages and hotels share their order, which makes the index fit both.
  const stories = pages.map(({ intro }, index) =>
    `${intro.subtitle} ${intro.description}`.replaceAll(hotels[index]!.town, ''),
  );
  expect(new Set(stories).size).toBe(hotels.length);
});

type Page = (typeof pages)[number];
type Element = { title: string; links?: readonly { '@type': string }[] };

/**
 * Undefined means that the page has no such section, an empty list that the section is there
 * without entries. The cases "nothing to eat" and "a breakfast room alone" rest on this
 * difference.
 */
const getElements = ({ sections }: Page, type: string): readonly Element[] | undefined =>
  sections.flatMap((section) =>
    section['@type'] === type && 'elements' in section ? [section.elements as readonly Element[]] : [],
  )[0];
const takesReservations = (page: Page) =>
  getElements(page, 'dining')?.some(({ links }) => links?.some((link) => link['@type'] === 'button'));
/**
 * Dates are compared as text, which works for the order year, month, day. Both bounds are strict:
 * an offer from 2026-05-03 to 2026-05-06 runs, one that begins on 2026-05-04 doesn't.
 */
const isRunning = ({ highUpOfferDetails: offer }: Page) =>
  offer?.enabled && offer.startDate < '2026-05-04' && offer.endDate > '2026-05-05';

test.each<[string, (page: Page) => unknown]>([
  ['a film', ({ images }) => images.some((image) => 'jwpId' in image)],
  ['an offer that runs', isRunning],
  ['an offer that has ended', (page) => page.highUpOfferDetails && !isRunning(page)],
  ['a notice with a link', ({ notifications }) => notifications[0]?.learnMoreLink],
  ['a prize', ({ badges }) => badges.length > 0],
  ['a restaurant that takes reservations', takesReservations],
  ['restaurants that take none', (page) => getElements(page, 'dining')?.length && !takesReservations(page)],
  ['a breakfast room alone', (page) => getElements(page, 'dining')?.length === 0],
  ['nothing to eat', (page) => !getElements(page, 'dining')],
  ['meeting rooms', (page) => getElements(page, 'meetings-and-events')?.length],
  ['furnished suites', (page) => getElements(page, 'furnished')?.length],
])('some hotels have %s, and most have not', (_name, has) => {
  // The filter goes by truthiness, so a case may return a link, a length or undefined. Both bounds
  // are strict too: of 200 pages, at least 3 and at most 119 may have the feature.
  const share = pages.filter(has).length / pages.length;
  expect(share).toBeGreaterThan(0.01);
  expect(share).toBeLessThan(0.6);
});

/** Everything but names is translated. */
const read = ['subtitle', 'description', 'text', 'days', 'time', 'ctaLabel'];

/**
 * Walks both versions side by side and returns the English strings that came back unchanged.
 * Entries of a list keep the name of the list, since their own keys are only "0", "1" and so on: a
 * string in a list called "days" is judged as "days".
 */
function listUntranslated(english: unknown, german: unknown, name = ''): string[] {
  if (typeof english === 'string') return read.includes(name) && english !== '' && english === german ? [english] : [];
  if (typeof english !== 'object' || english === null) return [];
  return Object.entries(english).flatMap(([key, value]) =>
    listUntranslated(value, (german as Record<string, unknown>)[key], Array.isArray(english) ? name : key),
  );
}

test('every page speaks German in full', () => {
  // A set names each leftover once, however many pages repeat it, and a failure then shows the
  // very strings.
  expect(new Set(pages.flatMap((page) => listUntranslated(page, translate(page))))).toEqual(new Set());
});

test('a film can be played, in pieces too', async () => {
  const company = open();
  const film = pages.flatMap(({ images }) => images.flatMap((image) => ('jwpId' in image ? [image.jwpId] : [])))[0];
  type Media = { playlist: { sources: { file: string }[] }[] };
  const { playlist } = await ask<Media>(company, `/v2/media/${film}`);
  const address = playlist[0]?.sources[0]?.file ?? '';
  expect((await company.request(address)).headers.get('Content-Type')).toBe('video/mp4');
  // Both ends of a byte range count, so 0-99 is 100 bytes, and 206 is the status for partial
  // content.
  const piece = await company.request(address, { headers: { Range: 'bytes=0-99' } });
  expect([piece.status, (await piece.arrayBuffer()).byteLength]).toEqual([206, 100]);
  expect((await company.request('/v2/media/unknown')).status).toBe(404);
});

test('hotels answer their guests, in German too', async () => {
  const path = '/TQRServices/services/search/property/reviews-service';
  type Reviews = { data: { searchProperties: { properties: { reviews: { [field: string]: string | null }[] } } } };
  const load = async (language: string) => {
    const question = { propertyId: '97941', pageSize: '50', language };
    return (await send<Reviews>(open(), path, question)).data.searchProperties.properties.reviews;
  };
  // Each language asks a company of its own. The comparison below goes by index, so both have to
  // give the same reviews in the same order.
  const [english, german] = [await load('en-us'), await load('de-de')];
  const answers = english.filter((review) => review.reviewsRapidResponseComment);
  expect(answers.length).toBeGreaterThan(5);
  expect(answers.length).toBeLessThan(30);
  for (const field of ['reviewsMainComment', 'reviewsRapidResponseComment']) {
    // Reviews without a text in this field are passed over, as null would equal null in both
    // languages.
    expect(english.filter((review, index) => review[field] && review[field] === german[index]?.[field])).toEqual([]);
  }
});
