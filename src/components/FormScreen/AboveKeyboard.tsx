import { useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View, type ViewProps } from 'react-native';

import { coversWebPages } from '@/platform/keyboard/coversWebPages';

interface AboveKeyboardProps extends Pick<ViewProps, 'style' | 'children' | 'testID'> {
  /** All that it holds is a web page. */
  isWebPage?: boolean;
}

/** Fills the screen as far as the keyboard leaves it free. */
export function AboveKeyboard({ isWebPage = false, style, children, testID }: AboveKeyboardProps) {
  const frame = useRef<View>(null);
  const [top, setTop] = useState(0); // the header's height, which the keyboard's own measure doesn't know
  return (
    <View
      onLayout={() => frame.current?.measureInWindow((_x, y) => setTop(y))}
      ref={frame}
      style={[styles.fill, style]}
      testID={testID}
    >
      <KeyboardAvoidingView
        behavior="height"
        enabled={!isWebPage || coversWebPages}
        keyboardVerticalOffset={top}
        style={styles.fill}
      >
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
