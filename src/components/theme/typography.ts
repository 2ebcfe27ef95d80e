import { FontWeights, generateFontStyles, type FontWeight } from './fontStyles';
import { semanticTheme } from './semanticTheme';

const { color, spacing } = semanticTheme;

function createFaces(weight: FontWeight) {
  return {
    normal: generateFontStyles('Montserrat', weight, 'normal'),
    italic: generateFontStyles('Montserrat', weight, 'italic'),
  };
}

export const typography = {
  color: {
    black: '#000000',
    white: color.foreground.default.primaryInverted,
    default: { ...color.foreground.default },
    brand: { ...color.foreground.brand },
  },
  fonts: {
    thin: createFaces(FontWeights.THIN),
    extraLight: createFaces(FontWeights.EXTRA_LIGHT),
    light: createFaces(FontWeights.LIGHT),
    regular: createFaces(FontWeights.REGULAR),
    medium: createFaces(FontWeights.MEDIUM),
    semiBold: createFaces(FontWeights.SEMI_BOLD),
    bold: createFaces(FontWeights.BOLD),
    extraBold: createFaces(FontWeights.EXTRA_BOLD),
    black: createFaces(FontWeights.BLACK),
  },
  fontSizes: {
    xs: 8,
    sm: 10,
    subtitle: 11,
    md: 12,
    base: 14,
    lg: 16,
    xl: 18,
    xxl: 20,
    '1xxl': 22,
    '2xxl': 24,
    '3xxl': 26,
    '4xxl': 28,
    '5xxl': 30,
    '6xxl': 32,
    '7xxl': 34,
    '8xxl': 36,
    '9xxl': 38,
    '10xxl': 40,
  },
  fontWeights: {
    thin: FontWeights.THIN,
    extraLight: FontWeights.EXTRA_LIGHT,
    light: FontWeights.LIGHT,
    regular: FontWeights.REGULAR,
    medium: FontWeights.MEDIUM,
    semiBold: FontWeights.SEMI_BOLD,
    bold: FontWeights.BOLD,
    extraBold: FontWeights.EXTRA_BOLD,
    black: FontWeights.BLACK,
  },
  lineHeights: { tight: spacing['10xl'], normal: spacing['11xl'], relaxed: spacing['12xl'] },
};
