/*
 * Puts a small caption above an example, so that sections can show many variants of a component
 * side by side.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

/** One state of a component under its name. */
export function State({ name, style, children }: { name: string; style?: StyleProp<ViewStyle>; children: ReactNode }) {
  // `style` reaches only the box around the children; the name above keeps its place whatever
  // layout a section asks for.
  return (
    <View style={styles.state}>
      <ZANDText style={styles.name}>{name}</ZANDText>
      <View style={style}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  state: { gap: theme.spacing.sm },
  name: { color: theme.color.foreground.default.secondary, fontSize: theme.typography.fontSizes.subtitle },
});
