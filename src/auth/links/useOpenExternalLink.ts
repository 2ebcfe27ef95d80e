import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { Screens } from '@/navigation/screens';
import { isForOtherApp, resolveLink } from '@/content/markup/resolveLink';
import { useLocale } from '@/content/useLocale';
import { showAlert } from '@/platform/alert/showAlert';
import { openUrl } from '@/platform/links/links';

import { MemberLeftError } from '../session/asMember';
import { openExternalLink } from './openExternalLink';
import type { LinkMetadata } from './types';

interface Options {
  webViewRoute?: typeof Screens.WebView | typeof Screens.BundleSearchWebView;
}

/**
 * `openLink` takes every kind of address that editors write. It never fails: it tells the guest when a link can't open,
 * and the caller whether it did.
 */
export function useOpenExternalLink({ webViewRoute = Screens.WebView }: Options = {}) {
  const navigation = useNavigation();
  const { t } = useLocale();
  const [isOpening, setIsOpening] = useState(false);

  const open = (url: string, metadata?: LinkMetadata): Promise<void> =>
    isForOtherApp(url)
      ? openUrl(url)
      : openExternalLink(url, metadata, {
          navigateToWebView: (params) => navigation.navigate(webViewRoute, params),
        });

  const tellFailure = (failure: unknown): false => {
    if (!(failure instanceof MemberLeftError)) showAlert(t('sso.resumeFailure.title'), t('sso.resumeFailure.message'));
    return false;
  };
  const openLink = async (link: string, metadata?: LinkMetadata): Promise<boolean> => {
    setIsOpening(true);
    const hasOpened = await open(resolveLink(link) ?? link, metadata).then(() => true as const, tellFailure);
    setIsOpening(false);
    return hasOpened;
  };
  return { openLink, isOpening };
}
