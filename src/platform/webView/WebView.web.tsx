import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import { useFramePages } from './frame/useFramePages';
import { usePageChannel } from './frame/usePageChannel';
import { getHostname } from './getHostname';
import type { WebViewProps } from './types';

/** A page that the app wrote is a stranger to it; one of another origin may be itself, as in a tab of its own. */
const WRITTEN_PAGE = 'allow-scripts allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox';
const OTHER_PAGE = `${WRITTEN_PAGE} allow-same-origin`;

const frameStyle = { border: 0, flex: 1, width: '100%' };

/**
 * A frame. The app's own pages and those of the local company take part in all that the phone's web view offers, as long
 * as they lead on by links and forms; of other pages the app sees only that they have loaded.
 */
export function WebView(props: WebViewProps) {
  const { ref, onMessage, onLoad, onLoadEnd, isUnseen, scrollEnabled = true, style, testID } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const { page, follow, reload, keep, setTitle } = useFramePages(props);
  const { key, url, html } = page;

  const finishLoad = (title: string) => {
    setTitle(title);
    onLoad?.({ nativeEvent: { url } });
    onLoadEnd?.();
  };

  const tell = usePageChannel(frame, key, (notice) => {
    if (notice.kind === 'message') onMessage?.({ nativeEvent: { url, data: notice.data } });
    if (notice.kind === 'storage') keep(notice.area, notice.items);
    if (notice.kind === 'open') follow({ uri: notice.uri, method: notice.method, body: notice.body });
    if (notice.kind === 'loaded') finishLoad(notice.title);
  });

  useImperativeHandle(ref, () => ({
    goBack: () => undefined,
    reload,
    injectJavaScript: (script) => tell({ script }),
    postMessage: (text) => tell({ text }),
  }));

  return (
    <View style={style}>
      {key !== '' && (
        <iframe
          data-testid={testID}
          inert={isUnseen}
          key={key}
          onLoad={html === undefined ? () => finishLoad('') : undefined}
          ref={frame}
          scrolling={scrollEnabled ? undefined : 'no'}
          sandbox={html === undefined ? OTHER_PAGE : WRITTEN_PAGE}
          src={html === undefined ? url : undefined}
          srcDoc={html}
          style={frameStyle}
          title={page.title || getHostname(url) || 'Zandoro'}
        />
      )}
    </View>
  );
}
