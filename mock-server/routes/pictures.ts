import { Hono } from 'hono';

import { scenes } from '../content/scenes';
import { drawPicture, type PictureKind, type PictureRequest } from '../pictures/drawPicture';
import { drawScene } from '../pictures/drawScene';
import { badges } from '../world/amenities';
import { findBrand } from '../world/brands';
import { findHotel } from '../world/hotels';

const LONGEST_SIDE = 4000;

/** Pictures are drawn in the proportions of a photo, as wide as the address asks. */
function getSize(asked: string | undefined, isSquare: boolean) {
  const width = Math.min(LONGEST_SIDE, Math.max(16, Number(asked) || (isSquare ? 200 : 1200)));
  return { width, height: isSquare ? width : Math.round((width * 2) / 3) };
}

const kinds: readonly PictureKind[] = [
  'facade',
  'lobby',
  'room',
  'bathroom',
  'pool',
  'restaurant',
  'gym',
  'meeting',
  'city',
];

function findRequest(code: string, file: string, asked: string | undefined): PictureRequest | undefined {
  const hotel = findHotel(code);
  const [, name = '', variant = ''] = /^([a-z]+)-(\w+)\.svg$/.exec(file) ?? [];
  const kind = kinds.find((known) => known === name);
  if (!hotel || !kind) return undefined;
  const { brand, latitude, countryCode, town } = hotel;
  return { kind, hotelCode: code, brand, place: { latitude, countryCode, town }, variant, ...getSize(asked, false) };
}

const headers = { 'Content-Type': 'image/svg+xml; charset=utf-8', 'Cache-Control': 'public, max-age=86400' };
const nowhere = { latitude: 0, countryCode: '', town: '' };

export const pictureRoutes = new Hono()
  .get('/brand/:file{[a-zA-Z0-9]+\\.svg}', (context) => {
    const brand = findBrand(context.req.param('file').replace('.svg', ''));
    if (!brand) return context.notFound();
    const size = getSize(context.req.query('width'), true);
    const logo = drawPicture({ kind: 'logo', hotelCode: '', brand, place: nowhere, variant: '', ...size });
    return context.body(logo, 200, headers);
  })
  .get('/badge/:file', (context) => {
    const code = context.req.param('file').replace('.svg', '').toUpperCase();
    const badge = badges.find((one) => one.code === code);
    if (!badge) return context.notFound();
    const brand = { code, name: badge.title, colour: '#2e7d5b' };
    const size = getSize(context.req.query('width'), true);
    const picture = drawPicture({ kind: 'logo', hotelCode: '', brand, place: nowhere, variant: '', ...size });
    return context.body(picture, 200, headers);
  })
  .get('/scene/:file', (context) => {
    const name = context.req.param('file').replace('.svg', '');
    if (!Object.hasOwn(scenes, name)) return context.notFound();
    return context.body(drawScene({ name, ...getSize(context.req.query('width'), false) }), 200, headers);
  })
  .get('/hotel/:code/:file', (context) => {
    const request = findRequest(context.req.param('code'), context.req.param('file'), context.req.query('width'));
    return request ? context.body(drawPicture(request), 200, headers) : context.notFound();
  });
