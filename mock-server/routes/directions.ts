/*
 * Renders two small map pages in English or German. A search just repeats the query as the title.
 * A destination given as "latitude,longitude" is matched to a nearby hotel, whose picture, address
 * and way from the town's center are shown. Distance, direction and minutes are worked out from
 * coordinates alone, along a straight line.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';

import { fillText, type Words } from '../german/words';
import { getPicturePath } from '../pictures/addresses';
import { findTown, getDistance } from '../places/gazetteer';
import { nameTownInGerman } from '../places/germanNames';
import { readsGerman } from '../request';
import { findHotelsNear, type Hotel } from '../world/hotels';
import { renderPage } from './page';

/** The map platform's pages: the way to a place, where the device has no map application, and whatever is looked up. */

const texts = {
  title: ['The Way to {}', 'Der Weg zu {}'],
  unknown: ['We Know No Way There', 'Dorthin kennen wir keinen Weg'],
  found: ['Found on the map.', 'Auf der Karte gefunden.'],
  walk: [
    'From the center of {} go {} {}: about {} minutes on foot.',
    'Vom Zentrum von {} {} nach {}: zu Fuß etwa {} Minuten.',
  ],
  drive: [
    'From the center of {} drive {} {}: about {} minutes without traffic.',
    'Vom Zentrum von {} {} nach {}: ohne Verkehr etwa {} Minuten Fahrt.',
  ],
} as const satisfies { [name: string]: Words };

/**
 * The order is clockwise from north, because findWind uses the position as an index.
 */
const winds: readonly Words[] = [
  ['north', 'Norden'],
  ['northeast', 'Nordosten'],
  ['east', 'Osten'],
  ['southeast', 'Südosten'],
  ['south', 'Süden'],
  ['southwest', 'Südwesten'],
  ['west', 'Westen'],
  ['northwest', 'Nordwesten'],
];

function findWind(north: number, east: number): Words {
  // With east as the first argument the angle runs clockwise from north, and the factor turns it
  // into eighths from -4 to 4. Due west gives -2, and adding 8 makes it 6, the place of "west";
  // due south gives 4 or -4, and both end at 4.
  const eighths = Math.round((Math.atan2(east, north) / Math.PI) * 4);
  return winds[(eighths + winds.length) % winds.length]!;
}

/**
 * From exactly this distance on, the way is driven.
 */
const WALKED_MILES = 1.5;

const KILOMETRES = 1.609;

const writeDistance = (miles: number, isGerman: boolean): string =>
  isGerman ? `${(miles * KILOMETRES).toFixed(1).replace('.', ',')} Kilometer` : `${miles.toFixed(1)} miles`;

function describeWay({ city, latitude, longitude }: Hotel, isGerman: boolean): string {
  // Texts are pairs of English and German, so false picks place 0 and true place 1.
  const language = Number(isGerman);
  const centre = findTown(city.name, city.country, city.region);
  const miles = getDistance(centre.latitude, centre.longitude, latitude, longitude);
  // A degree of longitude gets shorter away from the equator. At 60 degrees the cosine is 0.5, so
  // 0.02 degrees east count as 0.01; without this the direction would lean too far to the east or
  // west.
  const eastward = (longitude - centre.longitude) * Math.cos((latitude * Math.PI) / 180);
  const isWalk = miles < WALKED_MILES;
  // The values fill the gaps in order. A mile takes 20 minutes on foot or 2.5 by car: 0.8 miles
  // make 16 minutes, 10 miles make 25. A very short way still takes 1 minute.
  return fillText(
    (isWalk ? texts.walk : texts.drive)[language] ?? '',
    isGerman ? nameTownInGerman(city.country, city.name) : city.name,
    writeDistance(miles, isGerman),
    findWind(latitude - centre.latitude, eastward)[language] ?? '',
    Math.max(1, Math.round(miles * (isWalk ? 20 : 2.5))),
  );
}

export const directionRoutes = new Hono()
  // Whatever has no web site of its own is looked up on the map.
  .get('/search/', async (context) => {
    const isGerman = await readsGerman(context);
    const content = html`<p>${texts.found[Number(isGerman)]}</p>`;
    return context.html(renderPage(context.req.query('query') ?? '', content, isGerman ? 'de' : 'en'));
  })
  .get('/dir/', async (context) => {
    const isGerman = await readsGerman(context);
    const choose = (words: Words) => words[Number(isGerman)] ?? '';
    const language = isGerman ? 'de' : 'en';
    // A missing or unreadable part becomes NaN rather than 0, which would be a real coordinate.
    const [latitude = Number.NaN, longitude = Number.NaN] = (context.req.query('destination') ?? '')
      .split(',')
      .map(Number);
    const hotel = findHotelsNear(latitude, longitude, 0.3)[0]?.hotel;
    if (!hotel) return context.html(renderPage(choose(texts.unknown), '', language));
    const content = html`<img src="${getPicturePath(hotel, 'facade')}?width=800" alt="" />
      <p>${hotel.street}, ${hotel.postalCode} ${hotel.town}</p>
      <p>${describeWay(hotel, isGerman)}</p>`;
    return context.html(renderPage(fillText(choose(texts.title), hotel.name), content, language));
  });
