/*
 * Holds one state for the widget's page, which begins as loading and turns to ready or error.
 * Finishing and failing both stop the timer first, and only a reset leads back to loading.
 */
import { useEffect, useRef, useState } from 'react';

import type { WidgetMessage } from './widgetMessages';

const WIDGET_READY_TIMEOUT_MS = 2000;

/** Whether the widget can be used. One that never says so counts as ready a while after its page has loaded. */
export function useTravelBundleWidgetLifecycle() {
  const [state, setState] = useState<'loading' | 'ready' | 'error'>('loading');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const stopTimer = () => {
    clearTimeout(timer.current);
    timer.current = undefined;
  };
  useEffect(() => () => clearTimeout(timer.current), []);

  // Only loading turns to ready, so a late message or timer can't hide an error.
  const finish = () => {
    stopTimer();
    setState((current) => (current === 'loading' ? 'ready' : current));
  };
  const fail = () => {
    stopTimer();
    setState('error');
  };

  return {
    state,
    onMessage: ({ type }: WidgetMessage) => {
      if (type === 'widget-ready') finish();
    },
    onLoadEnd: () => {
      // Page loads that end while the timer runs don't extend its 2000 ms.
      if (state === 'loading' && !timer.current) timer.current = setTimeout(finish, WIDGET_READY_TIMEOUT_MS);
    },
    onError: fail,
    onHttpError: fail,
    reset: () => {
      stopTimer();
      setState('loading');
    },
  };
}
