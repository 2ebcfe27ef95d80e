/*
 * Draws SVG pictures on request. The routes look up the name in the address among brands, badges,
 * scenes or hotels, answer "not found" for an unknown one, and pass a bounded width on to a
 * drawing function. The answers share headers that let browsers and proxies keep them for a day.
 */
import { Hono } from 'hono';

import { drawPicture, isPictureKind } from '../pictures/drawPicture';
import { drawScene, isScene } from '../pictures/drawScene';
import { drawLogo } from '../pictures/logo';
import { getWords } from '../pictures/marks';
import { awards, badges } from '../world/amenities';
import { findBrand } from '../world/brands';
import { findHotel } from '../world/hotels';

/**
 * Upper bound in getWidth, whose lower bound is 16. "5000" becomes 4000 and "-5" becomes 16, while
 * a missing width, text or "0" falls back to the usual one.
 */
const LONGEST_SIDE = 4000;

/** Drawings fit any size, but readers take the size of a picture for granted: it is as wide as the address asks. */
const getWidth = (asked: string | undefined, usual: number): number =>
  Math.min(LONGEST_SIDE, Math.max(16, Math.round(Number(asked)) || usual));

/** The proportions of a photo. */
const getSize = (asked: string | undefined) => {
  // The height follows from the bounded width: 1200 gives 800.
  const width = getWidth(asked, 1200);
  return [width, Math.round((width * 2) / 3)] as const;
};

const headers = { 'Content-Type': 'image/svg+xml; charset=utf-8', 'Cache-Control': 'public, max-age=86400' };

/**
 * The default colour also serves badges that are no awards, because their colour arrives as
 * undefined.
 */
const drawBadge = (code: string, width: string | undefined, colour = '#2e7d5b') =>
  drawLogo({ code, colour, words: [] }, getWidth(width, 200));

/** The one picture of the green programme, whatever name it has on the picture service. */
export const greenPictureRoutes = new Hono().get('/*', (context) =>
  context.body(drawBadge('ZDGREN', context.req.query('width') ?? context.req.query('wid')), 200, headers),
);

export const pictureRoutes = new Hono()
  .get('/brand/:file{[a-zA-Z0-9]+\\.svg}', (context) => {
    const brand = findBrand(context.req.param('file').replace('.svg', ''));
    if (!brand) return context.notFound();
    const logo = drawLogo({ ...brand, words: getWords(brand) }, getWidth(context.req.query('width'), 200));
    return context.body(logo, 200, headers);
  })
  .get('/badge/:file', (context) => {
    // Badge addresses are listed in lower case, so "zdgren.svg" has to become "ZDGREN" before the
    // codes are compared.
    const code = context.req.param('file').replace('.svg', '').toUpperCase();
    const award = awards.find((one) => one.code === code);
    if (!award && !badges.some((badge) => badge.code === code)) return context.notFound();
    return context.body(drawBadge(code, context.req.query('width'), award?.colour), 200, headers);
  })
  .get('/scene/:file', (context) => {
    const name = context.req.param('file').replace('.svg', '');
    if (!isScene(name)) return context.notFound();
    return context.body(drawScene(name, ...getSize(context.req.query('width'))), 200, headers);
  })
  .get('/hotel/:code/:file', (context) => {
    const hotel = findHotel(context.req.param('code'));
    // "facade-2.svg" gives the kind "facade" and the variant "2". A name of another form leaves
    // both empty instead of throwing.
    const [, kind = '', variant = ''] = /^([a-z]+)-(\w+)\.svg$/.exec(context.req.param('file')) ?? [];
    if (!hotel || !isPictureKind(kind)) return context.notFound();
    return context.body(drawPicture(kind, hotel, variant, ...getSize(context.req.query('width'))), 200, headers);
  });
