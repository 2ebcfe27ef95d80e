/*
 * Gives screens the addresses of three legal pages in the app's language. Each hook looks for an
 * address among the translated texts, falls back to a fixed one, and passes either through the
 * same localizing step.
 */
import { settings } from '@/platform/settings/settings';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import type { TranslationParams } from '../strings/translate';
import { useLocale } from '../useLocale';
import { localizeLegalUrl } from './localizeLegalUrl';

export const PRIVACY_NOTICE_FALLBACK_URL = `${settings.companyAddress}/privacy-notice`;
export const TERMS_OF_USE_FALLBACK_URL = `${settings.companyAddress}/about-us/terms-of-use-more-info`;
export const PROGRAM_TERMS_FALLBACK_URL = `${settings.companyAddress}/zandoro-rewards/terms`;

/**
 * A text equal to its key counts as missing. With fr-ca, the fallback /zandoro-rewards/terms then
 * becomes /fr-ca/zandoro-rewards/terms.
 */
const useLegalUrl = (key: string, fallbackUrl: string, params: TranslationParams = {}): { url: string } => {
  const language = useAppSelector(selectLanguage);
  const text = useLocale().t(key, params);
  return { url: localizeLegalUrl(text === key ? fallbackUrl : text, language) };
};

/**
 * Only this text is given the locale to fill in.
 */
export const usePrivacyNoticeUrl = (): { url: string } =>
  useLegalUrl('common.urls.privacyNotice', PRIVACY_NOTICE_FALLBACK_URL, { locale: useAppSelector(selectLanguage) });

export const useTermsOfUseUrl = (): { url: string } => useLegalUrl('common.urls.termsOfUse', TERMS_OF_USE_FALLBACK_URL);

export const useProgramTermsUrl = (): { url: string } =>
  useLegalUrl('legalUrls.programTermsUrl', PROGRAM_TERMS_FALLBACK_URL);
