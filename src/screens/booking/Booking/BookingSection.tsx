import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface BookingSectionProps {
  title: string;
  titleAction?: { label: string; onPress: () => void; accessibilityLabel?: string; testID?: string };
  children: ReactNode;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** A titled part of the booking, perhaps with something to press beside its title. */
export function BookingSection({ title, titleAction, children, testID, style }: BookingSectionProps) {
  return (
    <View style={[styles.section, style]} testID={testID}>
      <View style={styles.header}>
        <ZANDText accessibilityRole="header" style={styles.title}>
          {title}
        </ZANDText>
        {titleAction && (
          <Pressable
            accessibilityLabel={titleAction.accessibilityLabel ?? titleAction.label}
            accessibilityRole="button"
            hitSlop={theme.spacing.md}
            onPress={titleAction.onPress}
            testID={titleAction.testID}
          >
            <ZANDText style={styles.action}>{titleAction.label}</ZANDText>
          </Pressable>
        )}
      </View>
      {children}
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { gap: spacing.md, paddingHorizontal: spacing.md },
  header: { alignItems: 'center', flexDirection: 'row', gap: spacing.md },
  title: {
    ...typography.fonts.light.normal,
    color: color.foreground.default.primary,
    flex: 1,
    fontSize: typography.fontSizes.xl,
    lineHeight: spacing['2xl'],
  },
  action: {
    ...typography.text.bodyStrong,
    color: color.foreground.brand.link,
  },
});
