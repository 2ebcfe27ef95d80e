import { settings } from '@/platform/settings/settings';

import { asText, getIn } from '../records';
import texts from './en-us.json';
import type { Translations } from './types';

type Texts = { [segment: string]: string | Texts };

const readSetting = (placeholder: string, path: string): string =>
  asText(getIn(settings, ...path.split('.'))) ?? placeholder;

/** Texts name hosts and numbers as the settings do: "https://www.[[webDomains.subscription]]/terms". Few do, so none are copied. */
function fillSettings(group: Texts): Translations {
  for (const name of Object.keys(group)) {
    const text = group[name];
    if (typeof text === 'object') fillSettings(text);
    else if (text?.includes('[[')) group[name] = text.replace(/\[\[([^\]]+)\]\]/g, readSetting);
  }
  return group;
}

/**
 * The app's own US English texts: shown until the labels of the user's language arrive, and wherever those lack a text.
 */
export const bundledTranslations: Translations = fillSettings(texts);
