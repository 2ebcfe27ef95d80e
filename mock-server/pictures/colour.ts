/** Colours are "#rrggbb", or "#rrggbbaa" where something shines through. */
export type Colour = string;

const getPart = (colour: Colour, place: number): number => Number.parseInt(colour.slice(place, place + 2), 16);
const toHex = (value: number): string => Math.round(value).toString(16).padStart(2, '0');

/** 0 gives `one`, 1 gives `other`. */
export const mixColours = (one: Colour, other: Colour, share: number): Colour =>
  `#${[1, 3, 5].map((place) => toHex(getPart(one, place) * (1 - share) + getPart(other, place) * share)).join('')}`;

export const makeClear = (colour: Colour, opacity: number): Colour =>
  colour.slice(0, 7) + toHex(Math.min(1, Math.max(0, opacity)) * 255);

export const lighten = (colour: Colour, share: number): Colour => mixColours(colour, '#ffffff', share);
export const darken = (colour: Colour, share: number): Colour => mixColours(colour, '#141a33', share);

/** Phones know no colours with eight digits: the opacity is an attribute of its own. */
export const splitColour = (colour: Colour): [solid: string, opacity: string] => {
  const opacity = colour.length === 9 ? Math.round((getPart(colour, 7) / 255) * 100) / 100 : 1;
  return [colour.slice(0, 7), opacity < 1 ? String(opacity) : ''];
};
