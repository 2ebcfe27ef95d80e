import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { type RefObject, useEffect, useState } from 'react';

import { getIn } from '@/content/records';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';
import type { WebViewEvent, WebViewHandle } from '@/platform/webView/types';
import { useAppDispatch } from '@/store/hooks';
import { addAppliedCardCpcCode } from '@/store/slices/barclaysSlice';

import { BARCLAYS_BRIDGE_STORAGE_PREFIX, writeHandoffRemoval, writeHandoffScript } from './handoffScript';

const RETURN_MESSAGE = `${BARCLAYS_BRIDGE_STORAGE_PREFIX}return`;

function parseMessage(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** The application from its first page to the message that it is done. Who leaves sooner has applied for nothing. */
export function useBarclaysApplyWebViewScreen(page: RefObject<WebViewHandle | null>) {
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.BarclaysApplyWebView>>();
  const { bridgeUrl, stateId, handoff } = params;
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');

  useEffect(
    () => navigation.addListener('beforeRemove', () => page.current?.injectJavaScript(writeHandoffRemoval(stateId))),
    [navigation, page, stateId],
  );

  return {
    bridgeUrl,
    preloadScript: writeHandoffScript(params),
    state,
    // A failed load ends too.
    handleLoadEnd: () => setState((now) => (now === 'loading' ? 'shown' : now)),
    handleFailure: () => setState('failed'),
    retry: () => setState('loading'),
    handleMessage: ({ nativeEvent: { data } }: WebViewEvent<{ data: string }>) => {
      const message = parseMessage(data);
      const isDone = getIn(message, 'type') === RETURN_MESSAGE && getIn(message, 'stateId') === stateId;
      if (!isDone || !navigation.isFocused()) return; // said twice, it would close the booking too
      dispatch(addAppliedCardCpcCode(handoff.appliedCardCpcCode));
      navigation.goBack();
    },
  };
}
