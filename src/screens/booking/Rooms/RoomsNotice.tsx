/*
 * Shows a centred title and description, with whatever the caller passes as children below them.
 * The live region is polite, so that a screen reader on Android reads the notice when it appears
 * without cutting off what it is saying.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface RoomsNoticeProps {
  title: string;
  description: string;
  testID?: string;
  /** The ways on. */
  children?: ReactNode;
}

/** Takes the place of the rooms when there are none to show. */
export function RoomsNotice({ title, description, testID, children }: RoomsNoticeProps) {
  return (
    <View accessibilityLiveRegion="polite" style={styles.notice} testID={testID}>
      <View style={styles.texts}>
        <ZANDText accessibilityRole="header" style={[styles.text, styles.title]}>
          {title}
        </ZANDText>
        <ZANDText style={styles.text}>{description}</ZANDText>
      </View>
      {children}
    </View>
  );
}

const { color, spacing, typography } = theme;

/**
 * The notice grows to fill its container, which is what centres it vertically. The title follows
 * the common text style in its array, so its line height of 22 wins over 20.
 */
const styles = StyleSheet.create({
  notice: { alignItems: 'center', flexGrow: 1, gap: spacing.xl, justifyContent: 'center', padding: spacing.xl },
  texts: { gap: spacing.md, maxWidth: 360 },
  text: {
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.base,
    lineHeight: 20,
    textAlign: 'center',
  },
  title: { ...typography.fonts.semiBold.normal, fontSize: typography.fontSizes.lg, lineHeight: 22 },
});
