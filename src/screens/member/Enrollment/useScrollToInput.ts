import { useEffect, useRef } from 'react';
import { Keyboard, type ScrollView, type View } from 'react-native';

const SPACE_ABOVE = 100;

/** Brings a field into what the keyboard leaves free of the screen, once it has appeared. */
export function useScrollToInput() {
  const scrollRef = useRef<ScrollView>(null);
  const scrollContentRef = useRef<View>(null);
  const pendingScroll = useRef<() => void>(undefined);
  useEffect(() => {
    const listener = Keyboard.addListener('keyboardDidShow', () => {
      pendingScroll.current?.();
      pendingScroll.current = undefined;
    });
    return () => listener.remove();
  }, []);
  return {
    scrollRef,
    scrollContentRef,
    scrollToInput: (y: number) => scrollRef.current?.scrollTo({ animated: true, y: Math.max(0, y - SPACE_ABOVE) }),
    registerScrollOnKeyboardShow: (scroll: () => void) => {
      pendingScroll.current = scroll;
    },
  };
}
