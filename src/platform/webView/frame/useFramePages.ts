import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { openUrl } from '@/platform/links/links';
import { makeUuid } from '@/platform/random/random';

import { matchesOrigin } from '../matchesOrigin';
import { isSafeAddress } from '../safeAddresses';
import type { WebViewProps, WebViewSource } from '../types';
import { type PageStorage, type StorageArea, writeBridge } from './bridge';
import { type FetchedPage, fetchPage } from './fetchPage';
import { writePage } from './writePage';

export interface FramePage {
  key: string;
  url: string;
  title: string;
  /** The page's text with the bridge in it; absent while the frame loads the address by itself. */
  html?: string;
}

/** The page that the frame shows, and what opens the next one. */
export function useFramePages(props: WebViewProps) {
  const { source, originWhitelist = ['*'], onShouldStartLoadWithRequest, onError, onHttpError, onLoadEnd } = props;
  const [page, setPage] = useState<FramePage>({ key: '', url: '', title: '', html: '' });
  const latest = useRef<WebViewSource>(source);
  const storage = useRef<PageStorage>({ localStorage: {}, sessionStorage: {} });

  const reportPage = (url: string, title: string, loading: boolean) =>
    props.onNavigationStateChange?.({ url, title, loading, canGoBack: false });

  const show = ({ url, html, statusCode = 200 }: FetchedPage) => {
    const key = makeUuid();
    const bridge = writeBridge({
      key,
      appOrigin: window.location.origin,
      storage: storage.current,
      firstScript: props.injectedJavaScriptBeforeContentLoaded,
      lastScript: props.injectedJavaScript,
    });
    const baseUrl = url === 'about:blank' ? undefined : url;
    setPage({ key, url, title: '', html: html === undefined ? undefined : writePage(html, bridge, baseUrl) });
    if (statusCode >= 400) onHttpError?.({ nativeEvent: { url, statusCode, description: `HTTP ${statusCode}` } });
  };

  const open = (next: WebViewSource): void => {
    latest.current = next;
    const address = 'uri' in next ? next.uri : (next.baseUrl ?? 'about:blank');
    reportPage(address, '', true);
    const isLatest = () => latest.current === next;
    readPage(next).then(
      (fetched) => isLatest() && show(fetched),
      (failure: unknown) => {
        if (!isLatest()) return;
        onError?.({ nativeEvent: { url: address, description: failure instanceof Error ? failure.message : '' } });
        onLoadEnd?.();
      },
    );
  };

  /** A link or form of the page: it may lead on within the frame, out of it, or nowhere. */
  const follow = (next: Extract<WebViewSource, { uri: string }>) => {
    if (!matchesOrigin(originWhitelist, next.uri)) void openUrl(next.uri);
    else if (onShouldStartLoadWithRequest?.({ url: next.uri }) ?? true) open(next);
  };

  const request = JSON.stringify(source);
  const openRequest = useEffectEvent(open);
  useEffect(() => openRequest(JSON.parse(request) as WebViewSource), [request]);

  return {
    page,
    follow,
    reload: () => open({ ...latest.current }),
    keep: (area: StorageArea, items: Record<string, string>) => {
      storage.current[area] = items;
    },
    setTitle: (title: string) => {
      setPage((shown) => ({ ...shown, title }));
      reportPage(page.url, title, false);
    },
  };
}

const readPage = async (source: WebViewSource): Promise<FetchedPage> => {
  if ('html' in source) return { url: source.baseUrl ?? 'about:blank', html: source.html };
  return isSafeAddress(source.uri) ? fetchPage(source) : { url: 'about:blank', html: '' };
};
