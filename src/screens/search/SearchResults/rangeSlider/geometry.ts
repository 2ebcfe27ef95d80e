/** Whole numbers: what is chosen, and what can be. */
export interface Range {
  minValue: number;
  maxValue: number;
  minimumValue: number;
  maximumValue: number;
}

export type ChangeRange = (minValue: number, maxValue: number) => void;

interface Track extends Range {
  trackWidth: number;
}

/** Where a value lies along the track, in points. */
export function valueToPosition(value: number, { minimumValue, maximumValue, trackWidth }: Track): number {
  const span = maximumValue - minimumValue;
  return span === 0 ? 0 : ((value - minimumValue) / span) * trackWidth;
}

export function positionToValue(position: number, { minimumValue, maximumValue, trackWidth }: Track): number {
  if (trackWidth === 0) return minimumValue;
  const share = Math.min(1, Math.max(0, position / trackWidth));
  return Math.round(minimumValue + share * (maximumValue - minimumValue));
}

/** The left edges of both thumbs. They lie side by side where their values are too close for both. */
export function placeThumbs(track: Track, thumbSize: number): { minThumbLeft: number; maxThumbLeft: number } {
  const end = track.trackWidth - thumbSize;
  const minThumbLeft = Math.max(0, valueToPosition(track.minValue, track) - thumbSize / 2);
  const maxThumbLeft = Math.min(end, valueToPosition(track.maxValue, track) - thumbSize / 2);
  if (maxThumbLeft > minThumbLeft + thumbSize) return { minThumbLeft, maxThumbLeft };
  if (minThumbLeft + thumbSize <= end) return { minThumbLeft, maxThumbLeft: minThumbLeft + thumbSize };
  return { minThumbLeft: Math.max(0, maxThumbLeft - thumbSize), maxThumbLeft };
}

export type Thumb = 'min' | 'max';

/** The thumb that a touch takes hold of: the only one in reach, else the nearer one. */
export function findTouchedThumb(position: number, track: Track, thumbSize: number): Thumb {
  const reach = 2 * thumbSize;
  const toMin = Math.abs(position - valueToPosition(track.minValue, track));
  const toMax = Math.abs(position - valueToPosition(track.maxValue, track));
  if (toMin <= reach !== toMax <= reach) return toMin <= reach ? 'min' : 'max';
  return toMax <= toMin ? 'max' : 'min';
}

/** The range after a thumb was dragged to a position. The other one stays, and both stay one apart. */
export function dragThumb(thumb: Thumb, position: number, track: Track): [number, number] {
  const { minValue, maxValue, minimumValue, maximumValue } = track;
  const value = positionToValue(position, track);
  return thumb === 'min'
    ? [Math.max(minimumValue, Math.min(value, maxValue - 1)), maxValue]
    : [minValue, Math.max(minValue + 1, Math.min(value, maximumValue))];
}
