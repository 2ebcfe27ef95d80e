import { type RefObject, useEffectEvent, useInsertionEffect, useRef } from 'react';

import type { PageNotice, PageOrder } from './bridge';

/**
 * Talks with the page in the frame. A page is heard only after it has shown its key from within this very frame, and only
 * until the next page comes.
 */
export function usePageChannel(
  frame: RefObject<HTMLIFrameElement | null>,
  key: string,
  onNotice: (notice: PageNotice) => void,
) {
  const channel = useRef<MessagePort>(undefined);
  const handleNotice = useEffectEvent(onNotice);

  // Before the frame begins to load: its page speaks first, and once. A layout effect would end with the screen's freezing.
  useInsertionEffect(() => {
    const receiveChannel = ({ source, data, ports }: MessageEvent<unknown>) => {
      if (source !== frame.current?.contentWindow || data !== key || !ports[0]) return;
      const [port] = ports;
      channel.current = port;
      port.addEventListener('message', ({ data: notice }: MessageEvent<PageNotice>) => handleNotice(notice));
      port.start();
    };
    window.addEventListener('message', receiveChannel);
    return () => {
      window.removeEventListener('message', receiveChannel);
      channel.current?.close();
      channel.current = undefined;
    };
  }, [frame, key]);

  return (order: PageOrder) => channel.current?.postMessage(order);
}
