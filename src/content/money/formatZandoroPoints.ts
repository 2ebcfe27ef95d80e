import { getAmountFormatter } from './numberFormatters';

const wholeNumbers = getAmountFormatter('en-US', { maximumFractionDigits: 0 });

/** Whole points with American grouping, whatever the app's language. */
export const formatZandoroPoints = (points: number): string => wholeNumbers.format(points);
