/*
 * Checks the place search through its HTTP route: a town is full of places within the radius,
 * their photos and websites can be opened, and the open sea has none.
 */
import type { FoursquarePlace } from '@/services/places/foursquareService';

import { ask, open } from '../testing/guests';

/**
 * Opens a company of its own for each search, so equal answers can't come from state that an
 * earlier search left behind.
 */
const search = async (ll: string, radius = '10000') =>
  (await ask<{ results: FoursquarePlace[] }>(open(), '/foursquare/places/search', { ll, radius, limit: '50' })).results;

test('a town has places with pages and photos, which stay when the search moves', async () => {
  const company = open();
  const found = await search('28.53834,-81.37924');
  expect(found.length).toBeGreaterThan(30);
  expect(found.every(({ distance = Infinity }) => distance <= 10_000)).toBe(true);

  const [first] = found;
  const { prefix, suffix } = found.find(({ photos }) => photos?.length)!.photos![0]!;
  const site = found.find(({ website }) => website)!.website!;
  expect((await company.request(`${prefix}300x200${suffix}`)).headers.get('Content-Type')).toContain('svg');
  expect((await company.request(site)).status).toBe(200);

  // Centred on the place itself, its distance becomes 0 while everything else must stay equal.
  const near = await search(`${first!.latitude},${first!.longitude}`, '2000');
  expect(near).toContainEqual({ ...first, distance: 0 });
});

test('nobody lives at sea', async () => {
  expect(await search('40,-40')).toEqual([]);
});
