import { createShadow } from './createShadow';
import { semanticTheme } from './semanticTheme';

const { primary } = semanticTheme.color.foreground.default;

export const shadows = {
  cardSubtle: createShadow(primary, 0, 2, 0.05, 4),
  sm: createShadow(primary, 0, 1, 0.05, 2),
  md: createShadow(primary, 0, 4, 0.1, 8),
  lg: createShadow(primary, 0, 8, 0.15, 16),
  mapPin: createShadow(primary, 0, 2, 0.25, 6),
  // Bars fixed at the bottom cast their shadow upwards.
  applyButton: createShadow('#000000', 0, -2, 0.1, 4),
  navShadow: createShadow(primary, 0, -4, 0.1, 8),
  toast: createShadow(primary, 4, 2, 0.25, 12),
  tooltip: createShadow(primary, 4, 2, 0.25, 4),
};
