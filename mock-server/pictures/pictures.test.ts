/*
 * Requests pictures from a company built in this process and judges the SVG text that comes back.
 * Paths go through a helper that insists on status 200 and the SVG content type, then through a
 * check that turns each flaw into a line of text. The tests expect an empty list of such lines, so
 * one failure can report many broken pictures together.
 */
import { parse } from 'react-native-svg';

import { createCompany } from '../app';
import { scenes } from '../content/scenes';
import { badges } from '../world/amenities';
import { brands, brandsWithoutHotels } from '../world/brands';
import { hotels } from '../world/hotels';
import { getHotelPictures, getPicturePath, getRoomPictures } from './addresses';

/** Two hundred of them may stand in one list. */
const LARGEST = 32_000;
/** What phones cannot draw, or draw slowly, and what a broken sum leaves behind. */
const unwanted = /<(filter|mask|pattern|style|foreignObject|text|image)|NaN|Infinity|undefined/;

const company = createCompany({ today: '2026-05-04' });

async function fetchPicture(path: string): Promise<string> {
  const answer = await company.request(path);
  // The path stands on both sides of the comparison, so a mismatch message shows which picture
  // failed.
  expect([path, answer.status, answer.headers.get('Content-Type')]).toEqual([
    path,
    200,
    'image/svg+xml; charset=utf-8',
  ]);
  return answer.text();
}

/** What is wrong with a picture, in a line that names it. */
async function findFaults(path: string): Promise<string[]> {
  const picture = await fetchPicture(path);
  const found = unwanted.exec(picture)?.[0];
  // A picture can have several faults at once, and a good one adds nothing to the list.
  return [
    ...(found ? [`${path} contains ${found}`] : []),
    ...(picture.length > LARGEST ? [`${path} has ${picture.length} letters`] : []),
    ...(parse(picture)?.children.length ? [] : [`${path} is empty`]),
  ];
}

const findAllFaults = async (paths: readonly string[]): Promise<string[]> =>
  (await Promise.all(paths.map(findFaults))).flat();

const classes = [...new Set(brands.map(({ kind }) => kind))];

test.each(classes)('a hotel of the class %s shows itself and its rooms', async (kind) => {
  // When no hotel fits, the list of pictures stays empty and the count below fails, so a class
  // cannot pass without being drawn.
  const hotel = hotels.find(({ brand, badgeCodes }) => brand.kind === kind && badgeCodes.length > 0);
  const pictures = hotel
    ? [...getHotelPictures(hotel), ...hotel.rooms.flatMap((room) => getRoomPictures(hotel, room))]
    : [];
  expect(pictures.length).toBeGreaterThan(9);
  expect(await findAllFaults(pictures.map(({ path }) => path))).toEqual([]);
});

test('every logo, badge and scene is drawn', async () => {
  const logos = [...brands, ...brandsWithoutHotels].map(({ code }) => `/pictures/brand/${code.toLowerCase()}.svg`);
  const badgePaths = badges.map(({ code }) => `/pictures/badge/${code.toLowerCase()}.svg`);
  const scenePaths = Object.keys(scenes).map((name) => `/pictures/scene/${name}.svg`);
  expect(await findAllFaults([...logos, ...badgePaths, ...scenePaths])).toEqual([]);
});

test('no two hotels of a city look alike, and a hotel always looks the same', async () => {
  const orlando = hotels.filter(({ city }) => city.name === 'Orlando');
  const fronts = await Promise.all(orlando.map((hotel) => fetchPicture(getPicturePath(hotel, 'facade'))));
  // The set drops equal texts, so two identical fronts would count once and lower the number.
  expect(new Set(fronts).size).toBe(204);
  expect(await fetchPicture(getPicturePath(orlando[0]!, 'facade'))).toBe(fronts[0]);
});

// `toString` is a name that plain objects inherit, so a bare lookup by scene name would find
// something there.
test.each([
  '/pictures/hotel/00000/facade-1.svg',
  '/pictures/hotel/06929/garage-1.svg',
  '/pictures/scene/toString.svg',
  '/pictures/brand/qq.svg',
])('nothing is drawn for %s', async (path) => {
  expect((await company.request(path)).status).toBe(404);
});
