/*
 * Serves a place search, the photos that its results point to, and a small web page for a single
 * place. The search checks the position, limits radius and count, and turns each sight into a
 * result whose photo and site addresses lead back to the other two routes. No photo is looked up
 * by place: its name alone says what to draw, so the naming and the drawing must agree on the
 * format.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';

import { drawPicture, isPictureKind } from '../pictures/drawPicture';
import { drawScene, isScene } from '../pictures/drawScene';
import { findSight, findSights, getSightAddress, type FoundSight, type Sight } from '../places/sights';
import { readFields, readNumber, readsGerman, readText } from '../request';
import { getChance, getNumber, pick } from '../world/chance';
import { hotels } from '../world/hotels';
import { renderPage } from './page';

/** The places service, with a page for each of its places. */

const MOST_RESULTS = 50;
const LARGEST_RADIUS = 100_000;

/**
 * The name holds the picture and a variant drawn from the seed, such as `beach.42.svg`; drawPhoto
 * splits it at the dots again.
 */
const getPhotoName = ({ kind, seed }: Sight): string => `${kind.picture}.${getNumber(seed, 20, 1, 99)}.svg`;

/** As in life, some places lack a photo, a description, a rating or a web site. */
function describe(sight: FoundSight, origin: string, isGerman: boolean) {
  const { id, seed, kind, name, latitude, longitude, metres } = sight;
  // Each optional field has its own topic number, so that its draw is separate from the others;
  // reusing one would tie two fields together.
  const has = (topic: number, share: number) => getChance(seed, topic) < share;
  const category = kind.category[Number(isGerman)];
  return {
    fsq_place_id: id,
    name,
    latitude,
    longitude,
    categories: [{ name: category, short_name: category }],
    location: { formatted_address: getSightAddress(sight) },
    photos: has(21, 0.94) ? [{ prefix: `${origin}/foursquare/photos/`, suffix: `/${getPhotoName(sight)}` }] : [],
    distance: metres,
    ...(has(22, 0.8) && { description: kind.description[Number(isGerman)] }),
    ...(has(23, 0.9) && { website: `${origin}/foursquare/sites/${id}` }),
    ...(has(24, 0.9) && { rating: getNumber(seed, 25, 62, 97) / 10 }),
    ...(kind.isPaid && { price: getNumber(seed, 26, 1, 4) }),
  };
}

function drawPhoto(name: string, width: number, height: number): string | undefined {
  // The ending after the second dot is ignored. Scenes are tried first and take no variant; other
  // pictures use it to pick a hotel too.
  const [picture = '', variant = ''] = name.split('.');
  if (isScene(picture)) return drawScene(picture, width, height);
  return isPictureKind(picture)
    ? drawPicture(picture, pick(hotels, Number(variant)), variant, width, height)
    : undefined;
}

export const foursquareRoutes = new Hono()
  .get('/places/search', async (context) => {
    const fields = await readFields(context);
    // An empty or half-given `ll` ends as NaN. map also passes an index, which parseFloat ignores
    // but parseInt would take as a radix.
    const [latitude = Number.NaN, longitude = Number.NaN] = readText(fields, 'll').split(',').map(Number.parseFloat);
    // The test is negated because comparisons with NaN are false: `<=` inside `!` refuses NaN,
    // whereas a plain `> 85` would let it through.
    if (!(Math.abs(latitude) <= 85 && Math.abs(longitude) <= 180))
      return context.json({ message: 'Invalid value for ll' }, 400);
    // A radius of 250000 becomes 100000, and 0 becomes 1.
    const radius = Math.min(LARGEST_RADIUS, Math.max(1, readNumber(fields, 'radius', 22_000)));
    const limit = Math.min(MOST_RESULTS, Math.max(1, readNumber(fields, 'limit', 10)));
    const isGerman = await readsGerman(context);
    const { origin } = new URL(context.req.url);
    const sights = findSights(latitude, longitude, radius, limit);
    return context.json({ results: sights.map((sight) => describe(sight, origin, isGerman)) });
  })
  .get('/photos/:size{\\d+x\\d+}/:name', (context) => {
    const [width = 300, height = 200] = context.req.param('size').split('x').map(Number);
    // Each side is capped by itself, so 4000x1000 is drawn as 2000x1000.
    const photo = drawPhoto(context.req.param('name'), Math.min(width, 2000), Math.min(height, 2000));
    if (!photo) return context.notFound();
    const headers = { 'Content-Type': 'image/svg+xml; charset=utf-8', 'Cache-Control': 'public, max-age=86400' };
    return context.body(photo, 200, headers);
  })
  .get('/sites/:id', async (context) => {
    const sight = findSight(context.req.param('id'));
    if (!sight) return context.notFound();
    const isGerman = await readsGerman(context);
    const content = html`<img src="/foursquare/photos/900x600/${getPhotoName(sight)}" alt="" />
      <p>${sight.kind.description[Number(isGerman)]}</p>
      <p>${getSightAddress(sight)}</p>`;
    return context.html(renderPage(sight.name, content, isGerman ? 'de' : 'en'));
  });
