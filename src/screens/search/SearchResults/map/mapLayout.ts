import { readNumber } from '@/booking/rates/readNumber';
import type { Coordinate } from '@/platform/maps/types';

interface Located {
  latitude?: string | number | null;
  longitude?: string | number | null;
}

const LARGEST_RADIUS = 40;

/** How close pins may stand before they join in a bubble, in screen points: the closer the look, the closer. */
export const getClusterRadius = (latitudeDelta: number): number =>
  Math.round(Math.max(0, Math.min(LARGEST_RADIUS, 150 * Math.sqrt(latitudeDelta))));

/** An empty text would read as 0, which is out at sea. */
const readDegrees = (value: Located['latitude']): number | undefined =>
  value === null || String(value).trim() === '' ? undefined : readNumber(value);

function readCoordinate({ latitude, longitude }: Located): Coordinate | undefined {
  const [north, east] = [readDegrees(latitude), readDegrees(longitude)];
  return north === undefined || east === undefined ? undefined : { latitude: north, longitude: east };
}

/** About eleven metres. */
const SPREAD_DEGREES = 0.0001;

/**
 * Where each hotel's pin stands, by its place in the list. Hotels of one address stand around it in a circle, the first
 * in the north. A hotel without a position has no pin.
 */
export function spreadHotels(hotels: readonly Located[]): Map<number, Coordinate> {
  const coordinates = new Map<number, Coordinate>();
  const neighbours = new Map<string, number[]>();
  hotels.forEach((hotel, index) => {
    const coordinate = readCoordinate(hotel);
    if (!coordinate) return;
    coordinates.set(index, coordinate);
    const key = `${coordinate.latitude.toFixed(6)} ${coordinate.longitude.toFixed(6)}`;
    neighbours.set(key, [...(neighbours.get(key) ?? []), index]);
  });
  for (const group of neighbours.values()) {
    if (group.length < 2) continue;
    group.forEach((index, place) => {
      const angle = (2 * Math.PI * place) / group.length;
      const { latitude, longitude } = coordinates.get(index)!;
      coordinates.set(index, {
        latitude: latitude + SPREAD_DEGREES * Math.cos(angle),
        longitude: longitude + SPREAD_DEGREES * Math.sin(angle),
      });
    });
  }
  return coordinates;
}
