import { useEffect, useRef } from 'react';

import { isWidgetSubmit, parseWidgetSearchUrl, type SearchRecord } from './parseWidgetSearchUrl';
import type { WidgetMessage } from './widgetMessages';

const GUARD_MS = 1000;

interface Handoff {
  onSearchSubmit: (search: SearchRecord) => void;
  onOpenResults: (address: string) => unknown;
}

/** Takes over when a search is sent. The widget may tell it twice, by a message and by leading on: results open once. */
export function useGlacivaSearchHandoff({ onSearchSubmit, onOpenResults }: Handoff) {
  const guard = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(guard.current), []);

  const openResults = (address: string) => {
    if (guard.current !== undefined) return;
    guard.current = setTimeout(() => {
      guard.current = undefined;
    }, GUARD_MS);
    onOpenResults(address);
  };

  return {
    onMessage: (message: WidgetMessage) => {
      if (message.type === 'search-submitted') openResults(message.submitUrl);
    },
    /** False for the addresses of results: those don't load in the widget's place. */
    onShouldStartLoadWithRequest: ({ url }: { url: string }): boolean => {
      if (!isWidgetSubmit(url)) return true;
      const search = parseWidgetSearchUrl(url);
      if (search) onSearchSubmit(search);
      openResults(url);
      return false;
    },
  };
}
