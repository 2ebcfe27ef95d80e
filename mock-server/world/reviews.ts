import { getChance, getNumber, mix, pick } from './chance';
import type { Hotel } from './hotels';

export type Review = {
  id: number;
  /** The day on which it appeared. */
  day: number;
  guest: string;
  region: string | null;
  country: string | null;
  level: string | null;
  rating: number;
  service: number;
  cleanliness: number;
  room: number;
  value: number;
  comment: string | null;
};

const firstNames = ['Ada', 'Bram', 'Carla', 'Dev', 'Elif', 'Farid', 'Gwen', 'Hugo', 'Ines', 'Jonas', 'Kaya', 'Liam'];
const lastNames = ['Abreu', 'Brandt', 'Carver', 'Dunmore', 'Eklund', 'Ferro', 'Graves', 'Holt', 'Ito', 'Kovac'];
const origins: readonly (readonly [region: string | null, country: string | null])[] = [
  ['California', 'United States'],
  ['Ohio', 'United States'],
  ['Texas', 'United States'],
  [null, 'Germany'],
  [null, 'United Kingdom'],
  [null, null],
];
const levels = [null, null, 'Blue', 'Gold', 'Platinum', 'Diamond'];

const praise = [
  'We would come again tomorrow. The bed was the best of our whole trip.',
  'Friendly people at the front desk, and the room was ready two hours early.',
  'Spotless, quiet and close to everything we wanted to see.',
  'Great stay!',
  'Our children loved it, and we finally slept.',
];
const middling = [
  'A fair price for what you get. The elevator is slow.',
  'Good location, but the room could use new paint.',
  'Fine for one night. We heard the street until midnight.',
];
const complaint = [
  'The air conditioning rattled all night and nobody came to look at it.',
  'Our room was not ready until 6 PM, and there were no towels.',
];

/** Scores come in half steps and scatter around the hotel's own rating. */
const score = (hotel: Hotel, seed: number, topic: number): number =>
  Math.min(5, Math.max(1, Math.round((hotel.rating + (getChance(seed, topic) - 0.45) * 2.2) * 2) / 2));

function comment(rating: number, seed: number): string | null {
  if (getChance(seed, 9) < 0.12) return null;
  if (rating >= 4) return pick(praise, seed, 10);
  return pick(rating >= 3 ? middling : complaint, seed, 10);
}

function makeReview(hotel: Hotel, index: number, today: number): Review {
  const seed = mix(hotel.seed, 5000 + index);
  const rating = score(hotel, seed, 1);
  const [region, country] = pick(origins, seed, 2);
  return {
    id: 320_000_000 + (seed % 9_999_999),
    day: today - 2 - index * 2 - getNumber(seed, 3, 0, 1),
    guest: `${pick(lastNames, seed, 4)}, ${pick(firstNames, seed, 5)}`,
    region,
    country,
    level: pick(levels, seed, 6),
    rating,
    service: score(hotel, seed, 11),
    cleanliness: score(hotel, seed, 12),
    room: score(hotel, seed, 13),
    value: score(hotel, seed, 14),
    comment: comment(rating, seed),
  };
}

export const getReviews = (hotel: Hotel, today: number): Review[] =>
  Array.from({ length: hotel.ratingCount }, (_, index) => makeReview(hotel, index, today));
