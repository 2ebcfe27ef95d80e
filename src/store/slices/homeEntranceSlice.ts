/*
 * Tracks one run of Home's entrance animation. `startHomeEntrance` opens a run, sections report
 * themselves as played, and `endHomeEntrance` puts everything back, a remaining splash picture
 * included.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface HomeEntranceState {
  /** The Home tab is coming in with its animation. */
  isActive: boolean;
  /** Sections that have come in already. */
  played: string[];
  /** The splash's picture, shown over Home until Home's own first picture is there. */
  heroHandoffImageUrl: string | null;
}

const initialState: HomeEntranceState = { isActive: false, played: [], heroHandoffImageUrl: null };

export const homeEntranceSlice = createSlice({
  name: 'homeEntrance',
  initialState,
  reducers: {
    // Replaces the whole state, so a second start lets every section play again. Without a payload
    // or a picture, the URL is null.
    startHomeEntrance: (_state, { payload }: PayloadAction<{ heroImageUrl?: string | null } | undefined>) => ({
      isActive: true,
      played: [],
      heroHandoffImageUrl: payload?.heroImageUrl ?? null,
    }),
    // Takes away the picture only; the run goes on.
    completeHeroHandoff(state) {
      state.heroHandoffImageUrl = null;
    },
    markHomeEntrancePlayed(state, { payload: section }: PayloadAction<string>) {
      // Marking a section twice leaves one entry.
      if (!state.played.includes(section)) state.played.push(section);
    },
    endHomeEntrance: () => initialState,
  },
  selectors: {
    // Once the run has ended this is false for every section, although `played` is empty again.
    selectShouldPlayHomeEntrance: (state, section: string): boolean =>
      state.isActive && !state.played.includes(section),
    selectHeroHandoffImageUrl: (state) => state.heroHandoffImageUrl,
    selectIsHomeEntranceActive: (state) => state.isActive,
  },
});

export const { startHomeEntrance, completeHeroHandoff, markHomeEntrancePlayed, endHomeEntrance } =
  homeEntranceSlice.actions;
export const { selectShouldPlayHomeEntrance, selectHeroHandoffImageUrl, selectIsHomeEntranceActive } =
  homeEntranceSlice.selectors;
