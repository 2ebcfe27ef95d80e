import type { BrandClass } from '../world/brands';
import { getChance, pick } from '../world/chance';
import type { Hotel } from '../world/hotels';
import {
  getStoreys,
  makeBuilding,
  paintBuilding,
  paintReflection,
  paintShadow,
  type Building,
  type Materials,
  type Shape,
} from './buildings';
import { darken, makeClear, mixColours } from './colour';
import { roundedBox, type Drawing } from './drawing';
import { paintBlade, paintEntrance } from './entrance';
import { forecourts, paintFrame, paintWater, type Forecourt, type ForecourtKind } from './forecourts';
import { paintGround, paintGrove, paintLand, paintSky, paintTown } from './landscape';
import { pickLight } from './light';
import { getSurroundings, type Style, type Surroundings } from './places';
import { createView, getWalls, turn, type Spot, type View } from './space';
import { STOREY } from './windows';

/** What is built where. */
const byStyle: { [Kind in Style]: readonly Shape[] } = {
  american: ['loft', 'tower', 'twins', 'drum', 'wedge'],
  northern: ['houses', 'palace', 'palazzo', 'loft', 'wedge', 'palace'],
  southern: ['palazzo', 'terraces', 'palace', 'palazzo', 'wedge'],
  tropical: ['terraces', 'drum', 'twins', 'terraces', 'tower'],
  gulf: ['drum', 'tower', 'twins', 'terraces', 'palazzo'],
  eastern: ['twins', 'tower', 'loft', 'lodge', 'drum'],
};
const byClass: { [Kind in BrandClass]: readonly Shape[] } = {
  economy: ['gallery', 'inn', 'lodge', 'inn'],
  midscale: ['inn', 'lodge', 'twins', 'loft'],
  upscale: ['tower', 'drum', 'twins', 'wedge'],
  luxury: ['palace', 'palazzo', 'terraces', 'drum'],
  extended: ['lodge', 'houses', 'loft', 'inn'],
  resort: ['terraces', 'terraces', 'drum'],
  casino: ['drum', 'tower', 'twins'],
};

const cool: readonly Materials[] = [
  { main: '#f3eee6', second: '#5f6f82', dark: '#39424f', trim: '#ffffff', roof: '#5c6675' },
  { main: '#c8d3d6', second: '#39586b', dark: '#2f3f4c', trim: '#f4f8f8', roof: '#3f5361' },
  { main: '#a9b9a4', second: '#efe8da', dark: '#4c5f55', trim: '#faf7ee', roof: '#5b6f66' },
  { main: '#4d5a6b', second: '#d9a566', dark: '#333c49', trim: '#dfe5ea', roof: '#39434f' },
  { main: '#8fb0c4', second: '#f4efe4', dark: '#3f5f77', trim: '#ffffff', roof: '#4b6a80' },
];
const warm: readonly Materials[] = [
  { main: '#b4604a', second: '#efe0cb', dark: '#7c4338', trim: '#f8ead7', roof: '#5d4a4d' },
  { main: '#e8cfa6', second: '#b9775a', dark: '#8c6a55', trim: '#fff6e3', roof: '#b0644a' },
  { main: '#e7b08f', second: '#fbf0e0', dark: '#a4644f', trim: '#fff4e6', roof: '#a85c48' },
  { main: '#f1d58c', second: '#e08e5e', dark: '#8f6b46', trim: '#fffaf0', roof: '#9c5d47' },
  { main: '#d98f7a', second: '#f6dccb', dark: '#8b5160', trim: '#fff1ea', roof: '#6d4f60' },
  { main: '#cdb59a', second: '#6d5a4d', dark: '#574a45', trim: '#fbf3e8', roof: '#6f6059' },
  { main: '#fbf4e9', second: '#d8a07c', dark: '#a9745b', trim: '#ffffff', roof: '#c4714f' },
];

const pickShape = ({ brand }: Hotel, { style, isCentral }: Surroundings, seed: number): Shape => {
  const isOfPlace = getChance(seed, 20) < (isCentral ? 0.65 : 0.25);
  return pick(isOfPlace ? byStyle[style] : byClass[brand.kind], seed, 21);
};

export const pickMaterials = (hotel: Hotel, { style }: Surroundings, seed: number): Materials => {
  const isWarm = getChance(seed, 22) < (style === 'southern' || style === 'gulf' ? 0.8 : 0.55);
  const materials = pick(isWarm ? warm : cool, seed, 23);
  return {
    ...materials,
    second: getChance(seed, 24) < 0.35 ? mixColours(hotel.brand.colour, '#ffffff', 0.2) : materials.second,
  };
};

const FLOOR = 640;

const pickForecourt = ({ brand }: Hotel, { isCentral, land }: Surroundings, seed: number): ForecourtKind => {
  if (brand.kind === 'resort') return pick(['poolside', 'poolside', 'drive'], seed, 40);
  if (isCentral) return pick(['street', 'street', 'plaza', 'quay', 'avenue'], seed, 40);
  return pick(
    land === 'sea' ? ['quay', 'drive', 'poolside', 'avenue'] : ['drive', 'avenue', 'plaza', 'drive', 'quay', 'street'],
    seed,
    40,
  );
};

type Stage = { view: View; horizon: number; eye: number };

/** Turns the building and moves it so that all of it stands in the middle of the sheet. */
function setStage({ width, height, depth }: Building, angle: number, height0: number): Stage {
  const [sine, cosine] = [Math.sin(angle), Math.cos(angle)];
  const corners = [
    [0, 0],
    [width, 0],
    [width, depth],
    [0, depth],
  ].map(([x = 0, z = 0]) => [x * cosine - z * sine, x * sine + z * cosine] as const);
  const left = Math.min(...corners.map(([x]) => x));
  const right = Math.max(...corners.map(([x]) => x));
  const near = Math.min(...corners.map(([, z]) => z));
  const away = 1.4 * Math.max(width, height) + 10;
  const metre = Math.min(530 / height, 860 / (right - left));
  const eye = Math.min(height0, 170 / metre);
  const horizon = FLOOR - eye * metre;
  const view = createView({ eye, focus: metre * away, horizon });
  return { view: turn(view, -(left + right) / 2, away - near, angle), horizon, eye };
}

export function paintFacade(drawing: Drawing, hotel: Hotel, seed: number): void {
  const surroundings = getSurroundings(hotel);
  const light = pickLight(seed);
  const building = makeBuilding(pickShape(hotel, surroundings, seed), getStoreys(hotel.floors, seed), seed);
  const side = getChance(seed, 25) < 0.5 ? -1 : 1;
  const { view, horizon, eye } = setStage(
    building,
    side * (0.1 + getChance(seed, 26) * 0.45),
    pick([2, 4, 8], seed, 41),
  );
  const sun: Spot = [side * (getChance(seed, 27) < 0.6 ? 0.5 : -0.6), -0.8];
  const backdrop = { drawing, light, horizon, seed };
  paintSky(backdrop);
  paintLand(surroundings.land, backdrop);
  if (surroundings.isCentral) paintTown(backdrop, surroundings);
  paintGround(drawing, light, horizon, '#a9bb84');
  paintGrove(backdrop, FLOOR, surroundings.land === 'desert' ? 34 : 58);

  const painter = { drawing, light, view, sun, materials: pickMaterials(hotel, surroundings, seed), seed };
  const [doorX, doorZ, span] = building.door;
  const door = view(doorX, 0, doorZ - 3)[0];
  const court: Forecourt = {
    drawing,
    light,
    surroundings,
    seed,
    accent: hotel.brand.colour,
    horizon,
    eye,
    floor: FLOOR,
    door,
  };
  const kind = pickForecourt(hotel, surroundings, seed);
  if (kind === 'quay') {
    paintWater(court);
    paintReflection(painter, building);
  }
  paintShadow(painter, building);
  paintBuilding(painter, building);
  const entrance = { drawing, light, brand: hotel.brand, view, sun, door: [doorX, doorZ, span] as const };
  paintEntrance(entrance);
  const main = building.bodies.at(-1);
  const [wall] = main && main.storeys > 3 ? getWalls(view, main.base, 0, main.storeys * STOREY, sun).toReversed() : [];
  if (wall && wall.width > 9 && getChance(seed, 42) < 0.5) paintBlade(entrance, wall);
  forecourts[kind](court);
  if (getChance(seed, 43) < 0.6) paintFrame(court);
  const shade = darken(light.shade, 0.3);
  drawing.fill(drawing.fade([makeClear(shade, 0), makeClear(shade, 0.3)]), roundedBox(0, 660, 1200, 146));
}
