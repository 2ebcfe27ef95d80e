import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Whether the on-screen keyboard covers part of the screen. Browsers don't tell: there it never does. */
export function useIsKeyboardVisible() {
  const [isKeyboardVisible, setIsKeyboardVisible] = useState(false);
  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', () => setIsKeyboardVisible(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsKeyboardVisible(false)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return { isKeyboardVisible, setIsKeyboardVisible };
}
