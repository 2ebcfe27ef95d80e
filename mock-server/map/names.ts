import { towns, type Town } from '../places/gazetteer';
import { nameCountryInGerman, nameRegionInGerman, nameTownInGerman } from '../places/germanNames';
import { cities } from '../world/cities';
import { createRoom } from './createRoom';
import { TILE_SIZE, toPoint, toTilePoint, type Point, type Tile } from './tile';

/** Which names a zoom has room for. Chosen for a wide area at once, so that a name doesn't go when the map moves. */

type Kind = 'country' | 'region' | 'town';

interface Named {
  name: string;
  germanName: string;
  kind: Kind;
  point: Point;
  /** Decides who comes first where two names would touch. */
  weight: number;
  town?: Town;
}

interface PlacedName extends Named {
  /** Height of the letters, in screen points. */
  size: number;
  /** How far below its place the name stands. */
  drop: number;
}

const zooms: { [kind in Kind]: readonly [first: number, last: number] } = {
  country: [1, 4],
  region: [4, 7],
  town: [2, 22],
};
const sizes = { country: 13, region: 11 };

/** A land's name gives way to towns that hold more than this share of its people. */
const AREA_WEIGHT = 1 / 60;

const LONGEST_NAME = 24;

function groupBy<T, K>(items: readonly T[], getKey: (item: T) => K): Map<K, T[]> {
  const groups = new Map<K, T[]>();
  for (const item of items) {
    const key = getKey(item);
    const group = groups.get(key);
    if (group) group.push(item);
    else groups.set(key, [item]);
  }
  return groups;
}

function nameAreas(kind: 'country' | 'region'): Named[] {
  const areas = groupBy(towns, (town) =>
    kind === 'country' ? town.countryName : town.regionName && `${town.countryCode} ${town.regionName}`,
  );
  areas.delete('');
  return [...areas.values()].map((members) => {
    const points = members.map(({ longitude, latitude }) => toPoint(longitude, latitude));
    const getMiddle = (axis: 0 | 1) => points.reduce((sum, point) => sum + point[axis], 0) / points.length;
    const population = members.reduce((sum, town) => sum + town.population, 0);
    const { countryCode, countryName, regionName } = members[0]!;
    return {
      ...(kind === 'country'
        ? { name: countryName, germanName: nameCountryInGerman(countryCode) }
        : { name: regionName, germanName: nameRegionInGerman(countryCode, regionName) }),
      kind,
      point: [getMiddle(0), getMiddle(1)],
      weight: population * AREA_WEIGHT,
    };
  });
}

let named: Named[] | undefined;
const listNamed = (): Named[] =>
  (named ??= [
    ...nameAreas('country'),
    ...nameAreas('region'),
    ...towns
      .filter(({ name, population }) => population > 0 && name.length <= LONGEST_NAME)
      .map((town): Named => ({
        name: town.name,
        germanName: nameTownInGerman(town.countryCode, town.name),
        kind: 'town',
        point: toPoint(town.longitude, town.latitude),
        weight: town.population,
        town,
      })),
  ].toSorted((one, other) => other.weight - one.weight));

/** Towns with fewer people than this wait for a closer look, and so do lands with hardly more. */
const getSmallestTown = (zoom: number): number => 1_300_000 / 2.7 ** (zoom - 3);
const getSmallest = (kind: Kind, zoom: number): number =>
  kind === 'town' ? getSmallestTown(zoom) : 8 * AREA_WEIGHT * getSmallestTown(zoom);

const getSize = ({ kind, weight }: Named, zoom: number): number =>
  kind === 'town' ? Math.min(18, 10.5 + 1.8 * Math.log10(weight / getSmallestTown(zoom))) : sizes[kind];

const GAP = { across: 9, down: 8 };
const LETTER_WIDTH = 0.62;

const hotelCities = new Set(cities.map(({ name, country }) => `${country} ${name}`));
/** Where a city's hotels crowd, their pins would cover its name: it stands below them, as soon as the city has a width. */
const PINS_HEIGHT = 31;
const FIRST_CITY_ZOOM = 6;
const getDrop = ({ name, countryCode }: Town, zoom: number): number =>
  zoom >= FIRST_CITY_ZOOM && hotelCities.has(`${countryCode} ${name}`) ? PINS_HEIGHT : 0;

/** Takes an area's names in their order, each only where it touches none before it. */
function placeNames(area: Tile, zoom: number): PlacedName[] {
  const scale = TILE_SIZE * 2 ** zoom;
  const room = createRoom();
  return listNamed().flatMap((candidate) => {
    const { name, germanName, kind, point, weight, town } = candidate;
    const [first, last] = zooms[kind];
    if (zoom < first || zoom > last || weight < getSmallest(kind, zoom) || !isInside(area, point, AREA_MARGIN))
      return [];
    const size = getSize(candidate, zoom);
    const drop = town ? getDrop(town, zoom) : 0;
    const hasRoom = room.take({
      x: point[0] * scale,
      y: point[1] * scale + drop,
      halfWidth: (Math.max(name.length, germanName.length) * size * LETTER_WIDTH) / 2 + GAP.across,
      halfHeight: size / 2 + GAP.down,
    });
    return hasRoom ? [{ ...candidate, size, drop }] : [];
  });
}

function isInside({ zoom, x, y }: Tile, point: Point, margin = 0): boolean {
  const [right, down] = [point[0] * 2 ** zoom - x, point[1] * 2 ** zoom - y];
  return right >= -margin && right < 1 + margin && down >= -margin && down < 1 + margin;
}

/** Names are chosen for this many zooms wider an area than a tile. */
const AREA_ZOOMS = 5;
/** Names beyond the edge take part, or they would touch those within. */
const AREA_MARGIN = 0.04;
const placedNames = new Map<string, PlacedName[]>();

function getPlacedNames({ zoom, x, y }: Tile): PlacedName[] {
  const wider = Math.min(zoom, AREA_ZOOMS);
  const area = { zoom: zoom - wider, x: x >> wider, y: y >> wider };
  const key = `${zoom} ${area.x} ${area.y}`;
  const placed = placedNames.get(key) ?? placeNames(area, zoom);
  placedNames.set(key, placed);
  return placed;
}

export const listNames = (tile: Tile, isGerman: boolean) =>
  getPlacedNames(tile)
    .filter(({ point }) => isInside(tile, point))
    .map(({ name, germanName, kind, point, size, drop }) => {
      const [x, y] = toTilePoint(tile, point);
      return {
        name: isGerman ? germanName : name,
        kind,
        x: Math.round(x),
        y: Math.round(y + drop),
        size: Math.round(size * 10) / 10,
      };
    });
