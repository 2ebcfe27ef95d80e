import { extras } from './extras';
import { semanticTheme } from './semanticTheme';

export { FontWeights, generateFontStyles } from './fontStyles';

/** Every colour, size, font and shadow of the app. Light only, and the same on every device. */
export const theme = { ...semanticTheme, ...extras };
