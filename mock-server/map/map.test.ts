/*
 * Tests the map's squares as the company answers them, and the hotels' places against the coasts.
 * The squares are checked for land, coast, settlement, names and streets, and for a 404 where no
 * such square exists. The last test reads the world's coasts itself and counts crossings, so it
 * doesn't lean on the code that draws the map.
 */
import { readFileSync } from 'node:fs';

import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';

import { createCompany } from '../app';
import { hotels } from '../world/hotels';

const company = createCompany({ today: '2026-05-04' });

interface Answer {
  land: string;
  coast: string;
  settlement: string[];
  names: { name: string }[];
}

test.each([
  // Berlin lies inland, Miami on the coast, and there is nothing in the middle of the Atlantic.
  ['9/275/167', 'Berlin', true, false],
  ['9/141/218', 'Miami', true, true],
  ['9/180/213', undefined, false, false],
])('square %s shows %s', async (tile, town, hasLand, hasCoast) => {
  const answer = (await (await company.request(`/maps/tiles/${tile}`)).json()) as Answer;
  const names = answer.names.map(({ name }) => name);
  // Out at sea there must be no name at all, while elsewhere the town may have others beside it.
  expect(town === undefined ? names.length === 0 : names.includes(town)).toBe(true);
  expect([answer.land !== '', answer.coast !== '']).toEqual([hasLand, hasCoast]);
  expect(answer.settlement.some(Boolean)).toBe(hasLand);
});

// Zoom 3 has 2 ** 3 = 8 columns, numbered 0 to 7, so column 8 is just past the edge.
test.each(['3/8/0', '21/0/0', '3/x/0'])('there is no square %s', async (tile) => {
  expect((await company.request(`/maps/tiles/${tile}`)).status).toBe(404);
});

test.each([
  ['12/2200/1343', 1],
  ['15/17604/10746', 2],
  ['11/1100/671', 0],
])('Berlin on square %s has %i kinds of streets', async (tile, kinds) => {
  const { streets } = (await (await company.request(`/maps/tiles/${tile}`)).json()) as { streets: { path: string }[] };
  // A kind of street without a path has nothing to draw here and doesn't count.
  expect(streets.filter(({ path }) => path)).toHaveLength(kinds);
});

type Edge = readonly [x: number, y: number, otherX: number, otherY: number];

/** The coasts' edges by the degrees of latitude that they touch, where there are hotels. */
function readCoasts(): Map<number, Edge[]> {
  const file = readFileSync(require.resolve('world-atlas/countries-10m.json'), 'utf8');
  const world = JSON.parse(file) as Topology<{ land: GeometryCollection }>;
  // Only rows with a hotel get a list. Edges in other rows are dropped below, which keeps the
  // lists short.
  const rows = new Map<number, Edge[]>(hotels.map(({ latitude }) => [Math.floor(latitude), []]));
  const addRing = (ring: number[][]) =>
    ring.forEach(([x = 0, y = 0], index) => {
      // For the first point, the index -1 gives the last one, so the ring is closed.
      const [otherX = 0, otherY = 0] = ring.at(index - 1) ?? [];
      // An edge from 51.8 to 53.2 degrees goes into rows 51, 52 and 53, so a hotel has to look in
      // its own row only.
      for (let row = Math.floor(Math.min(y, otherY)); row <= Math.max(y, otherY); row += 1) {
        rows.get(row)?.push([x, y, otherX, otherY]);
      }
    });
  for (const { geometry } of feature(world, world.objects.land).features) {
    if (geometry.type === 'MultiPolygon') geometry.coordinates.flat().forEach(addRing);
  }
  return rows;
}

test('every hotel stands on land', () => {
  const coasts = readCoasts();
  const isOnLand = ({ latitude, longitude }: (typeof hotels)[number]) => {
    // Counts the edges that a line to the east crosses; an odd number means land. For an edge from
    // 10, 50 to 14, 54 and the latitude 52, the crossing lies at 4 * 2 / 4 + 10 = 12: a hotel at
    // longitude 11 counts it, one at 13 doesn't. Level edges fail the first condition, so nothing
    // is divided by zero.
    const crossed = (coasts.get(Math.floor(latitude)) ?? []).filter(
      ([x, y, otherX, otherY]) =>
        y > latitude !== otherY > latitude && longitude < ((otherX - x) * (latitude - y)) / (otherY - y) + x,
    );
    return crossed.length % 2 === 1;
  };
  // Comparing a list of names with an empty one makes a failure say which hotels stand in the
  // water.
  expect(hotels.filter((hotel) => !isOnLand(hotel)).map(({ code, town }) => `${code} ${town}`)).toEqual([]);
});
