import { createContext, use } from 'react';

import { bundledTranslations } from './strings/bundledTranslations';
import { interpolateString, t as translate, type TranslationParams } from './strings/translate';
import type { MatchingKey, Translations } from './strings/types';

/**
 * `t('common.yes')`, `t('common.welcome', { name: 'Ada' })`. A text missing in the language shows in English; with `false` as
 * the last argument it shows as its key, which callers compare to hide it.
 */
export type Translate = <Key extends string>(
  key: MatchingKey<Key>,
  paramsOrFallback?: TranslationParams | boolean,
  isFallbackAllowed?: boolean,
) => string;

export const createTranslate =
  (labels: Translations): Translate =>
  (key, paramsOrFallback, isFallbackAllowed = true) => {
    const isFlag = typeof paramsOrFallback === 'boolean';
    const text = translate(key, labels, isFlag ? paramsOrFallback : isFallbackAllowed);
    return isFlag || !paramsOrFallback ? text : interpolateString(text, paramsOrFallback);
  };

/** For texts that editors may leave out: nothing in place of the key. */
export function findText(t: Translate, key: string): string | undefined {
  const text = t(key);
  return text === key ? undefined : text;
}

/** Filled by `ContentProvider`. Without one the texts are the built-in English ones. */
export const LocaleContext = createContext({ t: createTranslate(bundledTranslations) });

export const useLocale = (): { t: Translate } => use(LocaleContext);
