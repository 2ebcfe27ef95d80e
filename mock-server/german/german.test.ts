/*
 * Asks the company for the same pages in English and in German and compares the texts that guests
 * read, place by place: a text that is equal in both counts as untranslated unless `sameInBoth`
 * lists it. `listTexts` gathers the texts by field name, so a field missing from `fields` goes
 * unchecked. A second test looks at single phrases and at a field that has to stay English.
 */
import { createCompany } from '../app';
import { findHotel } from '../world/hotels';

const company = createCompany({ today: '2026-05-04' });

const ask = async (path: string, language: string): Promise<unknown> => {
  const headers = { 'X-App-Cookie': `country_code=US;loglocale={"language":"${language}","channel":"mobile"};` };
  return (await company.request(path, { headers })).json();
};

/** One of each kind: their rooms differ. */
const hotelCodes = ['41552', '78200', '94994', '97941', '06929'];
/** Words, names and badge codes. */
const sameInBoth = ['Bar', 'Minibar', 'Restaurant', 'Safe', 'Zandoro Rewards Tessaro', 'ZDGREN', 'GATHRA', 'BESTOF'];

const everyRate = [
  'includeZRScp=true&includeCorviaRate=true&includeCCRate=true&invBlockCode=GATHRA26',
  'promotionCode=1000008323,1000011084,1000022313,1000011086,8000000046,1000037915',
].join('&');

const fields = ['roomName', 'roomDescription', 'ratePlanName', 'ratePlanDescription', 'cancelPenaltyDescription'];
fields.push(
  'guaranteePolicyDescription',
  'amenityName',
  'petpolicy',
  'subtitle',
  'description',
  'days',
  'resortFeeToken',
);

/** The texts that guests read, by the fields that hold them. */
function listTexts(answer: unknown, name = ''): string[] {
  if (typeof answer === 'string') return fields.includes(name) && answer ? [answer] : [];
  if (typeof answer !== 'object' || answer === null) return [];
  // An element of a list is judged by the name of the list, not by its index: in `{ days:
  // ['Monday'] }` the text `Monday` counts as `days`.
  return Object.entries(answer).flatMap(([key, value]) => listTexts(value, Array.isArray(answer) ? name : key));
}

test.each(hotelCodes)('hotel %s speaks German in full', async (code) => {
  const id = `${findHotel(code)?.brand.code}:${code}`;
  const getPaths = (language: string) => [
    `/ZORServices/hotel/availability/detailRetrieve?hotelCode=${code}&stayDateRangeStart=2026-06-02&stayDateRangeEnd=2026-06-03&${everyRate}`,
    `/TQRServices/services/search/property/search?propertyId=${code}`,
    `/api/v1/property/${id}/details/${language}`,
    `/api/v1/property/${id}/fee/${language}`,
  ];
  // `Promise.all` keeps the order of the paths, which the comparison by index below relies on.
  const read = async (language: string) =>
    (await Promise.all(getPaths(language).map((path) => ask(path, language)))).flatMap((answer) => listTexts(answer));
  const [english, german] = [await read('en-us'), await read('de-de')];
  // Without this, renamed fields or empty answers would leave nothing to compare, and the test
  // would pass.
  expect(english.length).toBeGreaterThan(50);
  const untranslated = german.filter((text, index) => text === english[index] && !sameInBoth.includes(text));
  expect(untranslated).toEqual([]);
});

test('a list is put together from its phrases, and what is said to be English stays so', async () => {
  const answer = await ask('/TQRServices/services/search/property/search?propertyId=94994', 'de-de');
  expect(JSON.stringify(answer)).toContain('"amenityName":"Kostenloses WLAN","amenityNameEN":"Free WiFi"');
  const rooms = await ask(
    '/ZORServices/hotel/availability/detailRetrieve?hotelCode=94994&stayDateRangeStart=2026-06-02&stayDateRangeEnd=2026-06-03',
    'de-de',
  );
  // Each part between the commas is a phrase of its own, and the row is put together only when all
  // of them are known.
  expect(listTexts(rooms)).toContain('1 Queensize-Bett, Barrierefrei, Bodengleiche Dusche, Nichtraucher');
});
