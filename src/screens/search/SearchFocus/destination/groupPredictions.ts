/*
 * Splits place predictions into cities and all others, keeping their order within each section.
 */
import type { Translate } from '@/content/useLocale';
import type { PlacePrediction } from '@/services/places/types';

const SECTION_LIMIT = 5;
const cityTypes = new Set(['locality', 'administrative_area_level_2']);

export interface PredictionSection {
  id: 'cities' | 'others';
  title: string;
  data: PlacePrediction[];
}

/**
 * A prediction without types counts as having none, and so falls under the others.
 */
const isCity = ({ types = [] }: PlacePrediction): boolean => types.some((type) => cityTypes.has(type));

/**
 * The limit applies after the split: seven cities and two others give five and two.
 */
export const groupPredictions = (predictions: PlacePrediction[], t: Translate): PredictionSection[] => [
  { id: 'cities', title: t('book.search.section.cities'), data: predictions.filter(isCity).slice(0, SECTION_LIMIT) },
  {
    id: 'others',
    title: t('book.search.section.other'),
    data: predictions.filter((prediction) => !isCity(prediction)).slice(0, SECTION_LIMIT),
  },
];
