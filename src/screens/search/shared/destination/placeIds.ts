import type { Position } from '@/platform/location/location';
import type { PlacePrediction } from '@/services/places/types';
import type { Destination } from '@/store/types/search';

const positionId = /^current_location_(-?\d+(?:\.\d+)?)_(-?\d+(?:\.\d+)?)$/;

/** Numbers below a millionth would be written with an exponent. They are less than a step from the line anyway. */
const writeDegrees = (degrees: number): string => String(Math.abs(degrees) < 1e-6 ? 0 : degrees);

/** The map platform has no id for where the device is: the position itself is one. */
export const makeCurrentLocationPlaceId = ({ latitude, longitude }: Position): string =>
  `current_location_${writeDegrees(latitude)}_${writeDegrees(longitude)}`;

export function parseCurrentLocationPlaceId(placeId: string): Position | undefined {
  const [, latitude, longitude] = positionId.exec(placeId) ?? [];
  return latitude && longitude ? { latitude: Number(latitude), longitude: Number(longitude) } : undefined;
}

export const destinationFromPlacePrediction = (prediction: PlacePrediction): Destination => ({
  description: prediction.description,
  mainText: prediction.structured_formatting?.main_text ?? '',
  secondaryText: prediction.structured_formatting?.secondary_text ?? '',
  placeId: prediction.place_id,
  ...parseCurrentLocationPlaceId(prediction.place_id),
});
