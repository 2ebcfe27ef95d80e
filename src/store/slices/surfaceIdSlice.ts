/*
 * Keeps a flat map of entries and finds them by one or more parts of their keys. Both setters add
 * the prefix before storing, so lookups needn't care how an id was sent. Except for the lookup by
 * whole key, searches split the keys each time they are computed, and a change of environment
 * empties the map.
 */
import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { setEnvironment } from './appSlice';

/** A place in the app for which the content platform may hold an offer. */
export interface SurfaceIdEntry {
  _path: string;
  /** Always begins with "offers/". */
  surfaceId: string;
  componentId: string | null;
}

/** By journey, screen and component joined with "/", as in "abandon-cart/home-screen/member-card". */
export type SurfaceIdState = Record<string, SurfaceIdEntry>;

const PREFIX = 'offers/';
const initialState: SurfaceIdState = {};

/**
 * An empty id stays empty instead of turning into a bare prefix. 'one' becomes 'offers/one' and
 * 'offers/two' stays as it is, so running an id through twice does no harm.
 */
export const withOffersSurfacePrefix = (surfaceId: string): string =>
  surfaceId && !surfaceId.startsWith(PREFIX) ? PREFIX + surfaceId : surfaceId;

const withPrefix = (entry: SurfaceIdEntry): SurfaceIdEntry => ({
  ...entry,
  surfaceId: withOffersSurfacePrefix(entry.surfaceId),
});

/**
 * What to look for: a part that is left out fits every key.
 */
interface Place {
  journey?: string;
  screen?: string;
  component?: string;
}

/**
 * Each part that the place names must be equal. For the key 'stay/home/card', a place with screen
 * 'home' fits, and one with screen 'home' and component 'banner' doesn't. A part that is present
 * but undefined still counts as named, and fits only a key too short to have it.
 */
function isAt(key: string, place: Place): boolean {
  const [journey, screen, component] = key.split('/');
  const own: Place = { journey, screen, component };
  return (['journey', 'screen', 'component'] as const).every((part) => !(part in place) || place[part] === own[part]);
}

/**
 * Follows the order in which the keys were first stored; the lookup by screen and component relies
 * on this when it takes the first match.
 */
const findAt = (state: SurfaceIdState, place: Place): SurfaceIdEntry[] =>
  Object.entries(state).flatMap(([key, entry]) => (isAt(key, place) ? [entry] : []));

/**
 * The number picks the part: 0 the journey, 1 the screen, 2 the component. 'book/home/card' and
 * 'stay/home/card' give 'home' once for 1. A key too short for the part adds an empty text to the
 * list.
 */
const listPart = (state: SurfaceIdState, part: 0 | 1 | 2): string[] => [
  ...new Set(Object.keys(state).map((key) => key.split('/')[part] ?? '')),
];

export const surfaceIdSlice = createSlice({
  name: 'surfaceId',
  initialState,
  reducers: {
    setSurfaceId(state, { payload: { key, item } }: PayloadAction<{ key: string; item: SurfaceIdEntry }>) {
      state[key] = withPrefix(item);
    },
    // Merges: keys that the payload doesn't name stay, and one that is already there gets the new
    // entry but keeps its place in the order.
    setSurfaceIds(state, { payload }: PayloadAction<SurfaceIdState>) {
      for (const [key, item] of Object.entries(payload)) state[key] = withPrefix(item);
    },
    clearSurfaceIds: () => initialState,
  },
  extraReducers: (builder) => builder.addCase(setEnvironment, () => initialState),
  selectors: {
    selectAllSurfaceIds: (state) => state,
    selectSurfaceIdByKey: (state, key: string): SurfaceIdEntry | undefined => state[key],
    // Gives back the stored entry itself and not the list around it, so the result stays the same
    // object while the state does and needs no remembering.
    selectSurfaceIdByScreenComponent: (state, screen: string, component: string): SurfaceIdEntry | undefined =>
      findAt(state, { screen, component })[0],
    // These make new lists, so they are remembered: a component that reads one draws again on changes only.
    selectSurfaceIdsByJourney: createSelector(
      [(state: SurfaceIdState) => state, (_state: SurfaceIdState, journey: string) => journey],
      (state, journey) => findAt(state, { journey }),
    ),
    selectSurfaceIdsByScreen: createSelector(
      [(state: SurfaceIdState) => state, (_state: SurfaceIdState, screen: string) => screen],
      (state, screen) => findAt(state, { screen }),
    ),
    selectSurfaceIdsByComponent: createSelector(
      [(state: SurfaceIdState) => state, (_state: SurfaceIdState, component: string) => component],
      (state, component) => findAt(state, { component }),
    ),
    selectSurfaceIdsByJourneyScreen: createSelector(
      [
        (state: SurfaceIdState) => state,
        (_state: SurfaceIdState, journey: string) => journey,
        (_state: SurfaceIdState, _journey: string, screen: string) => screen,
      ],
      (state, journey, screen) => findAt(state, { journey, screen }),
    ),
    selectAllJourneys: createSelector([(state: SurfaceIdState) => state], (state) => listPart(state, 0)),
    selectAllScreens: createSelector([(state: SurfaceIdState) => state], (state) => listPart(state, 1)),
    selectAllComponents: createSelector([(state: SurfaceIdState) => state], (state) => listPart(state, 2)),
  },
});

export const { setSurfaceId, setSurfaceIds, clearSurfaceIds } = surfaceIdSlice.actions;
export const {
  selectAllSurfaceIds,
  selectSurfaceIdByKey,
  selectSurfaceIdByScreenComponent,
  selectSurfaceIdsByJourney,
  selectSurfaceIdsByScreen,
  selectSurfaceIdsByComponent,
  selectSurfaceIdsByJourneyScreen,
  selectAllJourneys,
  selectAllScreens,
  selectAllComponents,
} = surfaceIdSlice.selectors;
