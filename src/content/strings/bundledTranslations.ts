import type { Translations } from './types';
export const bundledTranslations: Translations = { common: { yes: 'Yes', no: 'No' } };
