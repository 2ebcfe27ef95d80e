import { type ReactNode, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';

/** Fills the screen as far as the keyboard leaves it free. */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  const frame = useRef<View>(null);
  const [top, setTop] = useState(0); // the header's height, which the keyboard's own measure doesn't know
  return (
    <View onLayout={() => frame.current?.measureInWindow((_x, y) => setTop(y))} ref={frame} style={styles.fill}>
      <KeyboardAvoidingView behavior="height" keyboardVerticalOffset={top} style={styles.fill}>
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { backgroundColor: theme.color.background.default.lightest, flex: 1 },
});
