/*
 * Runs two delayed steps: an open sheet with a code rate gets its field focused, and the focus,
 * reported through `onFocus`, starts a scroll to the end of the list.
 */
import type { BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

import { isCodeType } from '@/booking/rates/specialRates';

const FOCUS_DELAY_MS = 200;
const SCROLL_DELAY_MS = 500;

/** Puts the focus into the code's field as soon as there is one, and the field above the keyboard. */
export function useCodeFocus(rateType: string | undefined, isOpen: boolean) {
  const codeInputRef = useRef<TextInput>(null);
  const scrollViewRef = useRef<BottomSheetScrollViewMethods>(null);
  // Kept in a ref so that a later focus, or the unmounting, can cancel a scroll still pending
  // without causing a render.
  const scrollTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    // If the sheet closes 150 ms after a choice, the cleanup drops the focus that was due at 200
    // ms.
    if (!isOpen || !isCodeType(rateType)) return;
    const timer = setTimeout(() => codeInputRef.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [rateType, isOpen]);
  useEffect(() => () => clearTimeout(scrollTimer.current), []);

  const onFocus = () => {
    clearTimeout(scrollTimer.current);
    scrollTimer.current = setTimeout(() => scrollViewRef.current?.scrollToEnd({ animated: true }), SCROLL_DELAY_MS);
  };
  return { codeInputRef, scrollViewRef, onFocus };
}
