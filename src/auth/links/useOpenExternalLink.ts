import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { Screens } from '@/navigation/screens';
import { isForOtherApp, resolveLink } from '@/content/markup/resolveLink';
import { useLocale } from '@/content/useLocale';
import { showAlert } from '@/platform/alert/showAlert';
import { openUrl } from '@/platform/links/links';
import { useAppStore } from '@/store/hooks';
import { clearToast, selectToast, setToast } from '@/store/slices/toastSlice';

import { getMemberNumber, hasMemberLeft } from '../session/session';
import { openExternalLink } from './openExternalLink';
import type { LinkMetadata } from './types';

interface Options {
  webViewRoute?: typeof Screens.WebView | typeof Screens.BundleSearchWebView;
}

/** Most links open before anybody would ask. */
const SILENT_MS = 500;

/** The link that was pressed last, anywhere in the app. */
let newest: object | undefined;

/**
 * `openLink` takes every kind of address that editors write. It never fails: it tells the guest when a link can't open,
 * and the caller whether it did. One that takes long, as while the session is renewed, says so, and opens no more once the
 * guest has gone elsewhere.
 */
export function useOpenExternalLink({ webViewRoute = Screens.WebView }: Options = {}) {
  const navigation = useNavigation();
  const store = useAppStore();
  const { t } = useLocale();
  const [isOpening, setIsOpening] = useState(false);

  const open = (url: string, isWanted: () => boolean, metadata?: LinkMetadata): Promise<void> =>
    isForOtherApp(url)
      ? openUrl(url)
      : openExternalLink(url, metadata, {
          navigateToWebView: (params) => isWanted() && navigation.navigate(webViewRoute, params),
          isWanted,
        });

  const openLink = async (link: string, metadata?: LinkMetadata): Promise<boolean> => {
    const opening = {};
    newest = opening;
    const memberNumber = getMemberNumber();
    const isWanted = () => newest === opening && navigation.isFocused() && !hasMemberLeft(memberNumber);
    const message = t('common.loading');
    const timer = setTimeout(() => isWanted() && store.dispatch(setToast({ message })), SILENT_MS);
    const hideToast = () => {
      if (selectToast(store.getState())?.message === message) store.dispatch(clearToast());
    };
    const unsubscribe = navigation.addListener('blur', hideToast);
    setIsOpening(true);
    const hasOpened = await open(resolveLink(link) ?? link, isWanted, metadata).then(
      () => true,
      () => false,
    );
    setIsOpening(false);
    clearTimeout(timer);
    unsubscribe();
    hideToast();
    if (!hasOpened && isWanted()) showAlert(t('sso.resumeFailure.title'), t('sso.resumeFailure.message'));
    return hasOpened;
  };
  return { openLink, isOpening };
}
