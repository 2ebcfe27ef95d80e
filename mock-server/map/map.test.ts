import { createCompany } from '../app';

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
  expect(town === undefined ? names.length === 0 : names.includes(town)).toBe(true);
  expect([answer.land !== '', answer.coast !== '']).toEqual([hasLand, hasCoast]);
  expect(answer.settlement.some(Boolean)).toBe(hasLand);
});

test.each(['3/8/0', '21/0/0', '3/x/0'])('there is no square %s', async (tile) => {
  expect((await company.request(`/maps/tiles/${tile}`)).status).toBe(404);
});
