/*
 * Draws a hotel from outside, from the choice of a building to the last layer of the picture.
 * Place, brand and seed decide shape, colours, weather and forecourt; the building's size then
 * decides where the viewer stands, and the resulting view is shared by house and forecourt so that
 * they fit together. Painting goes from far to near: sky and land, water with a reflection if
 * there is a quay, the house, then the forecourt and what lies over the whole sheet. Choices pair
 * the seed with a number of their own, and reusing a number would tie two choices together.
 */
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
  type BuildingPainter,
  type Materials,
  type Shape,
} from './buildings';
import { mixColours } from './colour';
import type { Drawing } from './drawing';
import { paintBlade, paintEntrance } from './entrance';
import { forecourts, paintFrame, paintWater, type Forecourt, type ForecourtKind } from './forecourts';
import { paintVignette } from './interior';
import { paintGround, paintGrove, paintLand, paintSky, paintSnowfall, paintTown, type Backdrop } from './landscape';
import { changeSeason, pickLight, type Light } from './light';
import { getSurroundings, type Style, type Surroundings } from './places';
import { chooseSide } from './props';
import { createView, getWalls, makeBase, turn, type View } from './space';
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
/**
 * A shape listed twice fills two places in the list that is picked from: a resort has terraces in
 * two of three.
 */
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
  { main: '#fbfaf5', second: '#4f6a86', dark: '#33404f', trim: '#ffffff', roof: '#566173' },
  { main: '#3f8791', second: '#f1e6d0', dark: '#2a5560', trim: '#f4f8f4', roof: '#2f5661' },
  { main: '#93b38c', second: '#f6efdd', dark: '#4b6a56', trim: '#fdfaf0', roof: '#557562' },
  { main: '#41587c', second: '#e2a355', dark: '#2c3b55', trim: '#e6ecf2', roof: '#2f3d57' },
  { main: '#85bbd6', second: '#fbf5e8', dark: '#3b6887', trim: '#ffffff', roof: '#44708d' },
  { main: '#4b515d', second: '#c98a56', dark: '#2f343e', trim: '#d9dee4', roof: '#33383f' },
  { main: '#d7dee0', second: '#2f6f8f', dark: '#3b5161', trim: '#ffffff', roof: '#4a5f6d' },
];
const warm: readonly Materials[] = [
  { main: '#b84f38', second: '#f3dfc4', dark: '#753a30', trim: '#fbecd6', roof: '#54464e' },
  { main: '#f0d6a4', second: '#c06d4a', dark: '#8f6248', trim: '#fffaec', roof: '#bb5f40' },
  { main: '#ea9f78', second: '#fff3e0', dark: '#a9583f', trim: '#fff6e8', roof: '#9c4f3e' },
  { main: '#f0bd55', second: '#fff4dc', dark: '#8f6237', trim: '#fffaf0', roof: '#a3573b' },
  { main: '#d9705a', second: '#fbe3d0', dark: '#84424a', trim: '#fff3ea', roof: '#644658' },
  { main: '#c7a27c', second: '#5d4a40', dark: '#4c3e39', trim: '#fdf4e6', roof: '#66554d' },
  { main: '#fffaf0', second: '#dd8c62', dark: '#a36a4c', trim: '#ffffff', roof: '#cb6a45' },
  { main: '#93404c', second: '#f0d9c0', dark: '#5d2f3c', trim: '#fbe9d8', roof: '#4a3a48' },
  { main: '#f6c3ae', second: '#ffffff', dark: '#b0665a', trim: '#fffaf5', roof: '#a8594f' },
];

const pickShape = ({ brand }: Hotel, { style, isCentral }: Surroundings, seed: number): Shape => {
  // In a centre the surroundings mostly decide the shape, elsewhere mostly the brand's class.
  const isOfPlace = getChance(seed, 20) < (isCentral ? 0.65 : 0.25);
  return pick(isOfPlace ? byStyle[style] : byClass[brand.kind], seed, 21);
};

export const pickMaterials = (hotel: Hotel, { style }: Surroundings, seed: number): Materials => {
  const isWarm = getChance(seed, 22) < (style === 'southern' || style === 'gulf' ? 0.8 : 0.55);
  const materials = pick(isWarm ? warm : cool, seed, 23);
  // The spread makes a copy, so the shared palettes stay as they are. It must come first, or it
  // would overwrite the second colour chosen here.
  return {
    ...materials,
    second: getChance(seed, 24) < 0.35 ? mixColours(hotel.brand.colour, '#ffffff', 0.2) : materials.second,
  };
};

/**
 * The height on the sheet at which the building's nearest corner meets the ground; 160 of the 800
 * units remain below it for the forecourt.
 */
const FLOOR = 640;

const pickForecourt = ({ brand }: Hotel, { isCentral, land }: Surroundings, seed: number): ForecourtKind => {
  // The order of the tests matters: a resort keeps to its own list even in a centre, and the sea
  // counts only for hotels that are neither.
  if (brand.kind === 'resort') return pick(['poolside', 'poolside', 'drive'], seed, 40);
  if (isCentral) return pick(['street', 'street', 'plaza', 'quay', 'avenue'], seed, 40);
  return pick(
    land === 'sea' ? ['quay', 'drive', 'poolside', 'avenue'] : ['drive', 'avenue', 'plaza', 'drive', 'quay', 'street'],
    seed,
    40,
  );
};

/**
 * Here `eye` is the height after the limit in setStage, in metres, while `horizon` and `door` are
 * positions on the sheet.
 */
type Stage = { view: View; horizon: number; eye: number; door: number };
type Shot = { angle: number; eye: number; isClose: boolean };

/** Turns the building and moves it into the middle of the sheet: all of it, or for a close shot its door. */
function setStage({ width, height, depth, door }: Building, { angle, eye, isClose }: Shot): Stage {
  const [sine, cosine] = [Math.sin(angle), Math.cos(angle)];
  // The corners are turned before they are measured, because a turned building takes up another
  // width than its front and has another nearest point.
  const corners = makeBase(0, 0, width, depth).map(([x, z]) => [x * cosine - z * sine, x * sine + z * cosine] as const);
  const left = Math.min(...corners.map(([x]) => x));
  const right = Math.max(...corners.map(([x]) => x));
  const near = Math.min(...corners.map(([, z]) => z));
  // The distance grows with the building, so a large one is not seen from right under its walls.
  const away = 1.4 * Math.max(width, height) + 10;
  // Sheet units per metre, so that the building fits into 530 by 940. At 20 metres high and 30
  // across once turned, that is min(26.5, 31.3) = 26.5.
  const whole = Math.min(530 / height, 940 / (right - left));
  // A close shot enlarges by 1.35, here to 35.8, and shows at least 30 units per metre, so the
  // door of a huge building stays readable.
  const metre = isClose ? Math.max(30, whole * 1.35) : whole;
  const middle = isClose ? door[0] * cosine : (left + right) / 2;
  // Keeps the horizon at 470 or lower on the sheet. With 26.5 units per metre, an eye at 8 metres
  // comes down to 6.4, while one at 2 stays.
  const up = Math.min(eye, 170 / metre);
  const horizon = FLOOR - up * metre;
  // With this focus one metre at the distance `away` measures `metre` units. The shift by `away -
  // near` puts the nearest corner at just that distance, which is why its foot lands on FLOOR.
  const view = turn(createView({ eye: up, focus: metre * away, horizon }), -middle, away - near, angle);
  // The door's place across the sheet, taken 3 metres in front of it, where the canopy ends.
  return { view, horizon, eye: up, door: view(door[0], 0, door[1] - 3)[0] };
}

type Weather = { light: Light; surroundings: Surroundings };

const pickWeather = (hotel: Hotel, seed: number): Weather => {
  const surroundings = getSurroundings(hotel);
  const isWarm = surroundings.trees.some((tree) => tree === 'palm' || tree === 'cypress');
  // Palms, cypresses or a resort rule out a temperate place, and changeSeason is told so.
  const isTemperate = !isWarm && hotel.brand.kind !== 'resort';
  return { surroundings, light: changeSeason(pickLight(seed), seed, isTemperate) };
};

function paintBehind({ light, surroundings }: Weather, backdrop: Backdrop): void {
  paintSky(backdrop);
  paintLand(surroundings.land, backdrop);
  // By the sea there is no town, ground or grove, even if the hotel is central.
  if (surroundings.land === 'sea') return;
  if (surroundings.isCentral) paintTown(backdrop, surroundings);
  paintGround(backdrop.drawing, light, backdrop.horizon, '#a9bb84');
  paintGrove(backdrop, FLOOR, surroundings.land === 'desert' ? 34 : 58);
}

function paintHouse(painter: BuildingPainter, building: Building, { brand, seed }: Hotel): void {
  const { drawing, light, view, sun } = painter;
  paintShadow(painter, building);
  paintBuilding(painter, building);
  const entrance = { drawing, light, brand, view, sun, door: building.door };
  paintEntrance(entrance);
  const main = building.bodies.at(-1);
  // The upright sign needs more than three storeys and an even seed. This is the hotel's own seed,
  // not the picture's, so the variant has no say in this test.
  if (!main || main.storeys <= 3 || seed % 2) return;
  const wall = getWalls(view, main.base, 0, main.storeys * STOREY, sun).at(-1);
  // The wall must be wide enough, and its top must lie more than 70 units below the sheet's upper
  // edge; in close shots it can lie above that, and the sign would be cut off.
  if (wall && wall.width > 9 && wall.at(0, wall.height)[1] > 70) paintBlade(entrance, wall);
}

/** The hotel from outside: what it is built like follows from its place and its brand, all else from its code. */
export function paintFacade(drawing: Drawing, hotel: Hotel, seed: number): void {
  const weather = pickWeather(hotel, seed);
  const { light, surroundings } = weather;
  // Comes before the stage, which needs the finished building's size and door.
  const building = makeBuilding(pickShape(hotel, surroundings, seed), getStoreys(hotel.floors, seed), seed);
  const side = chooseSide(seed, 25);
  // The angle runs from 0.1 to 0.55 radians for chances from 0 to 1, so the front is never seen
  // quite straight on. The same side also steers the sun below, which keeps light and turn matched
  // when the picture is mirrored.
  const stage = setStage(building, {
    angle: side * (0.1 + getChance(seed, 26) * 0.45),
    eye: pick([2, 4, 8], seed, 41),
    isClose: getChance(seed, 44) < 0.3,
  });
  paintBehind(weather, { drawing, light, horizon: stage.horizon, seed });
  const colours = pickMaterials(hotel, surroundings, seed);
  // Snow on the roof: a copy with another roof colour, made before the painter gets its materials.
  const materials = light.season === 'winter' ? { ...colours, roof: '#eef3fa' } : colours;
  const painter = {
    drawing,
    light,
    view: stage.view,
    sun: [side * pick([0.5, 0.5, -0.6], seed, 27), -0.8] as const,
    materials,
    seed,
  };
  // The stage hands its view, horizon, eye and door to the forecourt, so both use the same
  // perspective as the house.
  const court: Forecourt = { drawing, light, surroundings, seed, accent: hotel.brand.colour, floor: FLOOR, ...stage };
  const kind = pickForecourt(hotel, surroundings, seed);
  // Water and reflection go under the house, so they must be painted before it; the quay's own
  // forecourt still follows after it.
  if (kind === 'quay') {
    paintWater(court);
    paintReflection(painter, building);
  }
  paintHouse(painter, building, hotel);
  forecourts[kind](court);
  if (getChance(seed, 43) < 0.6) paintFrame(court);
  if (light.season === 'winter') paintSnowfall(drawing, seed);
  paintVignette({ drawing, light });
}
