/*
 * Checks the personal offers from end to end, by sending the app's own kinds of requests to a mock
 * company and reading the answers. One helper asks for the offer of a surface; another follows it
 * to the words a guest would see, which can take a second request. The tests share one company,
 * and signing in supplies the member numbers.
 */
import { createCompany } from '../app';
import { signIn } from '../testing/guests';
import { findHotel } from '../world/hotels';
import { surfaces } from './surfaces';

/**
 * The fixed day keeps the results from changing with the date on which the tests run.
 */
const company = createCompany({ today: '2026-05-04' });

interface Content {
  offer?: { title?: string };
  offers?: { hotelCode?: string; offerDetails?: object; profilePersonalizationDetails?: object }[];
}
interface Answer {
  handle: { payload: { scope: string; items: { schema: string; data: { content: Content } }[] }[] }[];
}

/**
 * The type parameter is only a cast of the parsed JSON; nothing checks the shape at run time.
 */
const post = async <Result>(path: string, body: object, language: string) => {
  const headers = { 'Content-Type': 'application/json', 'Accept-Language': language };
  return (await (
    await company.request(path, { method: 'POST', headers, body: JSON.stringify(body) })
  ).json()) as Result;
};

async function propose(id: string, memberNumber?: string, language = 'en-US') {
  const address = `mobileapp://example.zandoro.guest/offers/${id}`;
  // The device id is always sent. Without a member number the spread adds nothing, and the request
  // comes from an unknown guest.
  const identityMap = { FPID: [{ id: 'device' }], ...(memberNumber && { MemberId: [{ id: memberNumber }] }) };
  const query = { personalization: { surfaces: [address] } };
  const answer = await post<Answer>(
    '/ee/v2/interact?dataStreamId=x',
    { event: { xdm: { identityMap } }, query },
    language,
  );
  expect(answer.handle[0]?.payload[0]?.scope).toBe(address);
  // An answer without items gives an empty object, so the callers can destructure it and supply
  // their own defaults.
  return answer.handle[0]?.payload[0]?.items[0]?.data.content ?? {};
}

/** What a guest reads: the offer's own words, or those of the text that it names. */
async function read(id: string, memberNumber: string | undefined, language: string) {
  const { offer, offers = [] } = await propose(id, memberNumber, language);
  if (offer) return JSON.stringify(offer);
  // Some offers only name a text and bring the values for its placeholders. Both go back in a
  // second request, whose answer holds the finished words.
  const [{ offerDetails = {}, profilePersonalizationDetails: placeholderData } = {}] = offers;
  const request = { offers: [{ offerDetails: { ...offerDetails, componentId: 'x' }, placeholderData }] };
  return JSON.stringify(await post<object>('/content/cq:graphql/zandoro/endpoint.json', request, language));
}

/**
 * The surface left out proposes hotels instead of words and has its own test below.
 */
const texts = surfaces.map(({ id }) => id).filter((id) => id !== 'APP-take-another-look');

test.each(texts)('%s holds words for everyone, in both languages', async (id) => {
  const { number } = await signIn(company, 'greta@guests.example');
  for (const memberNumber of [undefined, number]) {
    // oxlint-disable-next-line no-await-in-loop
    const [english, german] = [await read(id, memberNumber, 'en-US'), await read(id, memberNumber, 'de-DE')];
    // At least five characters are needed, so an empty or nearly empty title fails. Placeholders
    // left unfilled and German that equals the English fail in the next two checks.
    expect(english).toMatch(/"(html|title|pretitle)":"[^"]{5}/);
    expect(english).not.toContain('{{');
    expect(german).not.toBe(english);
  }
});

test('a member is shown hotels near home', async () => {
  const { number } = await signIn(company, 'dina@guests.example');
  const { offers = [] } = await propose('APP-take-another-look', number);
  expect(offers).toHaveLength(3);
  expect(offers.map(({ hotelCode }) => findHotel(hotelCode)?.city.name)).toEqual(['Berlin', 'Berlin', 'Berlin']);
});
