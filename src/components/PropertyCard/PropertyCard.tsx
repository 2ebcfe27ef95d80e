import type { CardHotel, PropertyCardProps } from './types';

/** One hotel: its photos, who and where it is, and what a night costs. */
export function PropertyCard<Hotel extends CardHotel>(_props: PropertyCardProps<Hotel>) {
  return null;
}
