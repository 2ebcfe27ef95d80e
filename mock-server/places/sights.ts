import { fillText } from '../german/words';
import { isOnLand } from '../map/land';
import { measurePeople } from '../map/settlement';
import { toPoint } from '../map/tile';
import { getChance, getNumber, mix, pick } from '../world/chance';
import { findTownAt, getDistance } from './gazetteer';
import { sightKinds, type SightKind } from './sightKinds';

/** What there is to see around any point of the world: always the same places, and the more the more people live there. */

export interface Sight {
  /** Tells where it stands, so that nothing has to be stored. */
  id: string;
  seed: number;
  kind: SightKind;
  name: string;
  latitude: number;
  longitude: number;
}

/** The world in squares of about a kilometre, each with one place at most. */
const SQUARES_PER_DEGREE = 120;
const MOST_FREQUENT = 0.3;
const METRES_PER_DEGREE = 111_111;
const METRES_PER_MILE = 1609.344;

function makeSight(row: number, column: number): Sight {
  const seed = mix(mix(31, row), column);
  const kind = pick(sightKinds, seed, 2);
  return {
    id: `${row}_${column}`,
    seed,
    kind,
    name: fillText(kind.name, pick(kind.own, seed, 3)),
    latitude: (row + getChance(seed, 4)) / SQUARES_PER_DEGREE,
    longitude: (column + getChance(seed, 5)) / SQUARES_PER_DEGREE,
  };
}

export function findSight(id: string): Sight | undefined {
  const [, row, column] = /^(-?\d{1,5})_(-?\d{1,5})$/.exec(id) ?? [];
  return row && column ? makeSight(Number(row), Number(column)) : undefined;
}

const toSquare = (degrees: number): number => Math.floor(degrees * SQUARES_PER_DEGREE);

function listSquares(latitude: number, longitude: number, radius: number): Sight[] {
  const high = radius / METRES_PER_DEGREE;
  const wide = high / Math.max(0.1, Math.cos((latitude * Math.PI) / 180));
  const sights: Sight[] = [];
  for (let row = toSquare(latitude - high); row <= toSquare(latitude + high); row += 1) {
    for (let column = toSquare(longitude - wide); column <= toSquare(longitude + wide); column += 1)
      sights.push(makeSight(row, column));
  }
  return sights;
}

const AREA_ZOOM = 9;

/** How close to a point people live: 1 and more in the middle of a town. */
function measurePeopleAround(latitude: number, longitude: number) {
  const count = 2 ** AREA_ZOOM;
  const [x, y] = toPoint(longitude, latitude);
  const measure = measurePeople({ zoom: AREA_ZOOM, x: Math.floor(x * count), y: Math.floor(y * count) });
  return (sight: Sight) => measure(toPoint(sight.longitude, sight.latitude));
}

export interface FoundSight extends Sight {
  metres: number;
}

/** The best known first, where a short way counts too. No name comes twice. */
export function findSights(latitude: number, longitude: number, radius: number, limit: number): FoundSight[] {
  const getPeople = measurePeopleAround(latitude, longitude);
  const candidates = listSquares(latitude, longitude, radius)
    .filter((sight) => getChance(sight.seed, 1) < MOST_FREQUENT * Math.min(1, getPeople(sight)))
    .map((sight) => {
      const miles = getDistance(latitude, longitude, sight.latitude, sight.longitude);
      return { ...sight, metres: Math.round(miles * METRES_PER_MILE) };
    })
    .filter(({ metres }) => metres <= radius)
    .toSorted((one, other) => getEffort(one, radius) - getEffort(other, radius));

  const found = new Map<string, FoundSight>();
  for (const sight of candidates) {
    if (found.size >= limit) break;
    const isNew = !found.has(sight.name);
    if (isNew && isOnLand(toPoint(sight.longitude, sight.latitude))) found.set(sight.name, sight);
  }
  return [...found.values()];
}

const getEffort = ({ seed, metres }: FoundSight, radius: number): number => metres / radius + getChance(seed, 6);

const streets = ['Harbor Street', 'Mill Road', 'Chapel Lane', 'Market Street', 'Station Road', 'Garden Row'];

export const getSightAddress = ({ seed, latitude, longitude }: Sight): string =>
  [`${getNumber(seed, 7, 1, 180)} ${pick(streets, seed, 8)}`, findTownAt(latitude, longitude)?.name]
    .filter(Boolean)
    .join(', ');
