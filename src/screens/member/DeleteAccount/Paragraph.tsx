import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

export const Paragraph = ({ children }: { children: ReactNode }) => <ZANDText style={styles.text}>{children}</ZANDText>;

const { color, typography } = theme;

const styles = StyleSheet.create({
  text: { color: color.foreground.default.secondary, ...typography.text.body },
});
