import { interpolateString, t as translate, type TranslationParams } from './strings/translate';
import { useGetTranslation } from './strings/useGetTranslation';

/**
 * `t('common.yes')`, `t('common.welcome', { name: 'Ada' })`. A text missing in the language shows in English; with `false` as
 * the last argument it shows as its key, which callers compare to hide it.
 */
export type Translate = (
  key: string,
  paramsOrFallback?: TranslationParams | boolean,
  isFallbackAllowed?: boolean,
) => string;

export const useLocale = (): { t: Translate } => {
  const { data: labels } = useGetTranslation();
  const t: Translate = (key, paramsOrFallback, isFallbackAllowed = true) => {
    const isFlag = typeof paramsOrFallback === 'boolean';
    const text = translate(key, labels, isFlag ? paramsOrFallback : isFallbackAllowed);
    return isFlag || !paramsOrFallback ? text : interpolateString(text, paramsOrFallback);
  };
  return { t };
};
