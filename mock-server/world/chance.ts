/**
 * Chance that never changes its mind: the same ingredients give the same answer on every machine and after every
 * restart, so nothing about the world has to be stored.
 */

/** Mixes a number into a seed; cheap enough for every night of every hotel. */
export function mix(seed: number, value: number): number {
  let mixed = Math.imul(seed ^ value, 0x9e3779b1);
  mixed = Math.imul(mixed ^ (mixed >>> 15), 0x85ebca6b);
  mixed = Math.imul(mixed ^ (mixed >>> 13), 0xc2b2ae35);
  return (mixed ^ (mixed >>> 16)) >>> 0;
}

export function makeSeed(text: string): number {
  let seed = 0x811c9dc5;
  for (let index = 0; index < text.length; index += 1) seed = Math.imul(seed ^ text.charCodeAt(index), 0x01000193);
  return mix(seed, text.length);
}

/** From 0 up to, but not including, 1. */
export const getChance = (seed: number, topic: number): number => mix(seed, topic) / 2 ** 32;

/** A whole number from `from` to `to`, both included. */
export const getNumber = (seed: number, topic: number, from: number, to: number): number =>
  from + Math.floor(getChance(seed, topic) * (to - from + 1));

export function pick<Item>(items: readonly Item[], seed: number, topic = 0): Item {
  const item = items[mix(seed, topic) % items.length];
  if (item === undefined) throw new Error('Nothing to pick from');
  return item;
}
