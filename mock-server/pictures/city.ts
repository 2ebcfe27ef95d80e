/*
 * Paints a place near the hotel: sky and land first, then a town with a green where there is no
 * sea, two buildings, and a quay or plaza in front. The hotel's surroundings choose the land and
 * the building shapes, the seed decides the rest. Foreground parts share one Forecourt value.
 */
import { mix, pick } from '../world/chance';
import type { Hotel } from '../world/hotels';
import { makeBuilding, paintBuilding, type Shape } from './buildings';
import type { Drawing } from './drawing';
import { pickMaterials } from './facade';
import { forecourts, paintFrame, paintWater, type Forecourt } from './forecourts';
import { paintGround, paintGrove, paintLand, paintSky, paintTown } from './landscape';
import { pickLight } from './light';
import { getSurroundings, type Style } from './places';
import { createView, turn } from './space';

/**
 * A shape listed twice takes two of the three places and so turns up more often.
 */
const houses: { [Kind in Style]: readonly Shape[] } = {
  american: ['loft', 'wedge', 'palace'],
  northern: ['houses', 'palace', 'houses'],
  southern: ['palazzo', 'houses', 'palazzo'],
  tropical: ['palazzo', 'terraces', 'loft'],
  gulf: ['palazzo', 'drum', 'terraces'],
  eastern: ['loft', 'lodge', 'houses'],
};

const FLOOR = 560;

/** A square or a quay nearby, with the town around it. */
export function paintCity(drawing: Drawing, hotel: Hotel, seed: number): void {
  const surroundings = getSurroundings(hotel);
  const light = pickLight(seed);
  const [eye, metre] = [5, 14];
  // The eye is 5 metres up at 14 pixels a metre, so the horizon lies 70 pixels above the floor, at
  // 490. The focus below uses the same 14 for a distance of 60 metres.
  const horizon = FLOOR - eye * metre;
  const backdrop = { drawing, light, horizon, seed };
  paintSky(backdrop);
  paintLand(surroundings.land, backdrop);
  if (surroundings.land !== 'sea') {
    paintTown(backdrop, surroundings, 330);
    paintGround(drawing, light, horizon, '#a9bb84');
    paintGrove(backdrop, FLOOR, 54);
  }
  const away = 60;
  const view = createView({ eye, focus: metre * away, horizon });
  // The two buildings draw from separate numbers (70 and 71 for the shape, 72 and 73 for the
  // storeys), so they can differ. They are turned by opposite angles.
  for (const [index, x] of [-42, 7].entries()) {
    const shape = pick(houses[surroundings.style], seed, 70 + index);
    const building = makeBuilding(shape, 3 + (mix(seed, 72 + index) % 2), seed + index);
    const materials = pickMaterials(hotel, surroundings, mix(seed, 74 + index));
    const turned = turn(view, x, away + (index ? 0 : 3), index ? 0.1 : -0.1);
    paintBuilding({ drawing, light, view: turned, sun: [0.4, -0.85], materials, seed: seed + index }, building);
  }
  const court: Forecourt = {
    drawing,
    light,
    surroundings,
    seed,
    accent: hotel.brand.colour,
    horizon,
    eye,
    floor: FLOOR,
    door: 600,
  };
  // A place by the sea gets the quay whatever the seed; elsewhere even seeds do. The water must be
  // painted before the quay that lies over it.
  const isByWater = surroundings.land === 'sea' || seed % 2 === 0;
  if (isByWater) paintWater(court);
  forecourts[isByWater ? 'quay' : 'plaza'](court);
  paintFrame(court);
}
