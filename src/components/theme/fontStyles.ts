/** The weights of the app's typeface, as text styles take them. */
export const FontWeights = {
  THIN: '100',
  EXTRA_LIGHT: '200',
  LIGHT: '300',
  REGULAR: '400',
  MEDIUM: '500',
  SEMI_BOLD: '600',
  BOLD: '700',
  EXTRA_BOLD: '800',
  BLACK: '900',
} as const;

export type FontWeight = (typeof FontWeights)[keyof typeof FontWeights];

export type FontStyle = { fontFamily: string; fontWeight: FontWeight; fontStyle?: 'normal' | 'italic' };

/** What a text style needs to select one face: copy the record into the style. */
export function generateFontStyles(
  fontFamily = 'Montserrat',
  fontWeight: FontWeight = FontWeights.REGULAR,
  fontStyle: 'normal' | 'italic' | '' = 'normal',
): FontStyle {
  return fontStyle ? { fontFamily, fontWeight, fontStyle } : { fontFamily, fontWeight };
}
