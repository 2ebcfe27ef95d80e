import { FontWeights, generateFontStyles, type FontWeight } from './fontStyles';
import { semanticTheme } from './semanticTheme';

const { color, spacing } = semanticTheme;

function createFaces(weight: FontWeight) {
  return {
    normal: generateFontStyles('Montserrat', weight, 'normal'),
    italic: generateFontStyles('Montserrat', weight, 'italic'),
  };
}

const light = generateFontStyles('Montserrat', FontWeights.LIGHT);
const semiBold = generateFontStyles('Montserrat', FontWeights.SEMI_BOLD);
const bold = generateFontStyles('Montserrat', FontWeights.BOLD);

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
  /** The commonest texts, without their colours. Those without a line height stand on one line. */
  text: {
    note: { fontSize: 12, lineHeight: 18 },
    body: { fontSize: 14, lineHeight: 20 },
    bodyStrong: { ...semiBold, fontSize: 14, lineHeight: 20 },
    heading: { ...semiBold, fontSize: 16, lineHeight: 24 },
    headingTight: { ...semiBold, fontSize: 16, lineHeight: 22 },
    headingLarge: { ...semiBold, fontSize: 18, lineHeight: 24 },
    display: { ...light, fontSize: 24, lineHeight: 32 },
    labelSmall: { ...bold, fontSize: 12 },
    label: { ...semiBold, fontSize: 14 },
    labelLarge: { ...semiBold, fontSize: 16 },
  },
};
