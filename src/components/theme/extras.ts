import { semanticTheme } from './semanticTheme';
import { shadows } from './shadows';
import { typography } from './typography';

const { brand, color, cornerRadius, spacing } = semanticTheme;

const memberSecondary = {
  blue: '#0072ce',
  gold: '#c4892a',
  platinum: '#777777',
  diamond: '#6a8a9a',
  titanium: '#555555',
};

/** The app's additions. A group that the base also has is copied first, so that no base token is lost. */
export const extras = {
  brand: {
    ...brand,
    zr: {
      ...brand.zr,
      // Ends of the progress arc's gradient: gold and platinum are lighter here than in `memberSecondary`.
      memberLevelsSecondary: {
        blue: '#0072ce',
        gold: '#e0a400',
        platinum: '#aaaaaa',
        diamond: '#6a8a9a',
        titanium: '#555555',
      },
    },
  },
  spacing: { ...spacing, '3.5xl': 42 },
  onboarding: { welcomeMapAccent: '#6284CD' },
  color: {
    ...color,
    container: {
      ...color.container,
      brand: { ...color.container.brand, inverted30: '#93e1ff4D' },
      memberSecondary,
    },
    foreground: { ...color.foreground, memberSecondary },
    labels: { tertiary: '#3C3C4330' },
  },
  shadows,
  typography,
  cornerRadius: { ...cornerRadius, xlg: 100 },
  map: { border: { primary: '#0070CC' } },
};
