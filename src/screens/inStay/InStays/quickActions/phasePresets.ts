import type { StayHubPhase } from '../phase/types';
import type { IconCardPresetKey } from './IconCardPresets';

/** What the tiles do. */
export interface QuickActionHandlers {
  onDigitalKey: () => void;
  onTransportation: () => void;
  onReservation: () => void;
  onTipping: () => void;
  onDining: () => void;
  onAmenities: () => void;
  onBookAnother: () => void;
  onFeedback: () => void;
}

interface PhasePreset {
  presetKey: IconCardPresetKey;
  handlerKey: keyof QuickActionHandlers;
  locked?: boolean;
}

const key: PhasePreset = { presetKey: 'DIGITAL_KEY', handlerKey: 'onDigitalKey', locked: true };
const tips: PhasePreset = { presetKey: 'DIGITAL_TIPPING', handlerKey: 'onTipping' };
const always: PhasePreset[] = [
  { presetKey: 'TRANSPORTATION', handlerKey: 'onTransportation' },
  { presetKey: 'RESERVATION', handlerKey: 'onReservation' },
];

const beforeCheckIn = [key, ...always];
const inTheHouse: PhasePreset[] = [
  tips,
  { presetKey: 'HOTEL_DINING', handlerKey: 'onDining' },
  { presetKey: 'AMENITIES', handlerKey: 'onAmenities' },
  ...always,
];
const leaving: PhasePreset[] = [
  tips,
  { presetKey: 'BOOK_ANOTHER_STAY', handlerKey: 'onBookAnother' },
  { presetKey: 'GIVE_FEEDBACK', handlerKey: 'onFeedback' },
  ...always,
];

const phases: Record<StayHubPhase, readonly PhasePreset[]> = {
  PRE_STAY_LOCKED: beforeCheckIn,
  CHECK_IN_AVAILABLE: beforeCheckIn,
  CHECKED_IN: inTheHouse,
  DIGITAL_KEY_INACTIVE: inTheHouse,
  DIGITAL_KEY_ACTIVE: inTheHouse,
  CHECKOUT: leaving,
  CHECKOUT_COMPLETE: leaving,
};

/** The tiles of a phase, in the order shown. */
export const getPhasePresets = (phase: StayHubPhase): readonly PhasePreset[] => phases[phase];
