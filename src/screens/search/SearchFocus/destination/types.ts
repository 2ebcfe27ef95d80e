/*
 * One callback shape for typed, wished-for and current places alike.
 */
import type { PlacePrediction } from '@/services/places/types';

export type SelectDestination = (prediction: PlacePrediction) => void;
