import { queryClient } from '@/store/queryClient';
import { store } from '@/store/store';

import { bundledTranslations } from './bundledTranslations';
import type { MatchingKey, Translations } from './types';
import { getTranslationsQuery } from './useGetTranslation';

export type TranslationParams = Readonly<Record<string, string | number | null | undefined>>;

/** Fills "{{name}}"; the name must be written exactly so, blanks included. Unknown names stay as they are. */
export const interpolateString = (text: string, params: TranslationParams): string =>
  text.replace(/\{\{([^}]+)\}\}/g, (placeholder, name: string) =>
    Object.hasOwn(params, name) ? String(params[name] ?? placeholder) : placeholder,
  );

/** The text at a dotted path; an empty one counts as missing. */
const findText = (labels: Translations, key: string): string | undefined => {
  let node: unknown = labels;
  for (const segment of key.split('.')) {
    if (typeof node !== 'object' || node === null || !Object.hasOwn(node, segment)) return undefined;
    node = (node as Translations)[segment];
  }
  return typeof node === 'string' && node !== '' ? node : undefined;
};

/** The labels that screens show at this moment. */
const getCurrentLabels = () => queryClient.getQueryData(getTranslationsQuery(store.getState().app.language).queryKey);

/**
 * The text of a key outside components; inside them use `useLocale`. Labels that are passed must hold the text, unless
 * `isFallbackAllowed` lets the built-in English one stand in. A missing text gives its key.
 */
export const t = <Key extends string>(
  key: MatchingKey<Key>,
  labels?: Translations,
  isFallbackAllowed = false,
  params?: TranslationParams,
): string => {
  const source = labels ?? getCurrentLabels() ?? bundledTranslations;
  const text = findText(source, key) ?? (isFallbackAllowed || !labels ? findText(bundledTranslations, key) : undefined);
  if (text === undefined) return key;
  return params ? interpolateString(text, params) : text;
};
