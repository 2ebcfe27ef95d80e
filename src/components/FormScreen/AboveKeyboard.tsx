import { useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View, type ViewProps } from 'react-native';

/** Fills the screen as far as the keyboard leaves it free. */
export function AboveKeyboard({ style, children }: Pick<ViewProps, 'style' | 'children'>) {
  const frame = useRef<View>(null);
  const [top, setTop] = useState(0); // the header's height, which the keyboard's own measure doesn't know
  return (
    <View
      onLayout={() => frame.current?.measureInWindow((_x, y) => setTop(y))}
      ref={frame}
      style={[styles.fill, style]}
    >
      <KeyboardAvoidingView behavior="height" keyboardVerticalOffset={top} style={styles.fill}>
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
