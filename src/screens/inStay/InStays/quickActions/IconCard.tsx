import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import type { IconKey } from '@/components/icons/iconList';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface IconCardProps {
  icon: IconKey;
  title: string;
  subtitle: string;
  /** Only looks so: a press tells why. */
  isLocked?: boolean;
  onPress: () => void;
  testID?: string;
}

/** One of two tiles in a row. */
export function IconCard({ icon, title, subtitle, isLocked = false, onPress, testID }: IconCardProps) {
  const width = Math.min(useWindowDimensions().width, formColumn.maxWidth);
  return (
    <Pressable
      accessibilityLabel={`${title}, ${subtitle}`}
      accessibilityRole="button"
      accessibilityState={{ disabled: isLocked }}
      onPress={onPress}
      style={({ pressed }) => [
        styles.tile,
        { width: (width - 2 * GRID_INSET - GRID_GAP) / 2 },
        isLocked ? styles.locked : pressed && styles.pressed,
      ]}
      testID={testID}
    >
      <ZANDIcons aria-hidden height={32} icon={icon} stroke={isLocked ? GREY : BLUE} width={32} />
      <View>
        <ZANDText style={styles.title}>{title}</ZANDText>
        <ZANDText style={styles.subtitle}>{subtitle}</ZANDText>
      </View>
      {isLocked && (
        <View aria-hidden style={styles.lock}>
          <ZANDIcons height={16} icon="lock" stroke={GREY} width={16} />
        </View>
      )}
    </Pressable>
  );
}

const { color, cornerRadius, shadows, spacing, typography } = theme;
const BLUE = color.foreground.brand.primary;
const GREY = color.foreground.default.disabled;

export const GRID_INSET = spacing.md;
export const GRID_GAP = spacing.base;

const styles = StyleSheet.create({
  tile: {
    ...shadows.sm,
    alignItems: 'center',
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    gap: spacing.xs,
    justifyContent: 'center',
    minHeight: 104,
    paddingBottom: spacing.md,
    paddingHorizontal: spacing.base,
    paddingTop: spacing.base,
  },
  pressed: { opacity: 0.7 },
  locked: { backgroundColor: color.background.default.subtle },
  title: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.md,
    lineHeight: 18,
    textAlign: 'center',
  },
  subtitle: {
    color: color.foreground.default.secondary,
    ...typography.text.note,
    textAlign: 'center',
  },
  lock: { position: 'absolute', right: spacing.sm, top: spacing.sm },
});
