/*
 * Turns a zoom, column and row into a single JSON answer, with the layers all worked out from the
 * same tile. The square is checked first, so nothing is drawn for one that doesn't exist.
 */
import { Hono } from 'hono';

import { drawBorders, drawLand } from '../map/land';
import { listNames } from '../map/names';
import { drawSettlement } from '../map/settlement';
import { drawStreets } from '../map/streets';
import { readsGerman } from '../request';

const CLOSEST_ZOOM = 20;

/** The map that browsers draw, square by square: coast, borders, where people live, and the names that have room. */
export const mapTileRoutes = new Hono().get('/:zoom{\\d+}/:x{\\d+}/:y{\\d+}', async (context) => {
  const tile = {
    zoom: Number(context.req.param('zoom')),
    x: Number(context.req.param('x')),
    y: Number(context.req.param('y')),
  };
  // Each zoom doubles the squares per side: zoom 3 has 8, so x and y run from 0 to 7, and 8 is
  // refused.
  const count = 2 ** tile.zoom;
  if (tile.zoom > CLOSEST_ZOOM || tile.x >= count || tile.y >= count)
    return context.json({ message: 'No such tile' }, 404);
  context.header('Cache-Control', 'public, max-age=3600');
  // The names depend on the language, so a cache must keep the answers apart.
  context.header('Vary', 'Accept-Language', { append: true });
  return context.json({
    ...drawLand(tile),
    borders: drawBorders(tile),
    settlement: drawSettlement(tile),
    streets: drawStreets(tile),
    names: listNames(tile, await readsGerman(context)),
  });
});
