import texts from './en-us.json';
import type { Translations } from './types';

/**
 * The app's own US English texts: shown until the labels of the user's language arrive, and wherever those lack a text.
 */
export const bundledTranslations: Translations = texts;
