import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { Screens } from '@/app/navigation/screens';
import { useLocale } from '@/content/useLocale';
import { showAlert } from '@/platform/alert/showAlert';

import { openExternalLink } from './openExternalLink';
import type { LinkMetadata } from './types';

interface Options {
  webViewRoute?: typeof Screens.WebView | typeof Screens.BundleSearchWebView;
}

/** `openLink` never fails: it tells the guest when a link can't open, and the caller whether it did. */
export function useOpenExternalLink({ webViewRoute = Screens.WebView }: Options = {}) {
  const navigation = useNavigation();
  const { t } = useLocale();
  const [isOpening, setIsOpening] = useState(false);

  const openLink = async (url: string, metadata?: LinkMetadata): Promise<boolean> => {
    setIsOpening(true);
    const hasOpened = await openExternalLink(url, metadata, {
      navigateToWebView: (params) => navigation.navigate(webViewRoute, params),
    }).then(
      () => true,
      () => false,
    );
    setIsOpening(false);
    if (!hasOpened) showAlert(t('sso.resumeFailure.title'), t('sso.resumeFailure.message'));
    return hasOpened;
  };
  return { openLink, isOpening };
}
