import { Pressable, StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface DetailsNavRowProps {
  label: string;
  onPress?: () => void;
  testID?: string;
  accessibilityLabel?: string;
  labelStyle?: StyleProp<TextStyle>;
}

/** A row that leads to further details. */
export const DetailsNavRow = ({ label, onPress, testID, accessibilityLabel, labelStyle }: DetailsNavRowProps) => (
  <Pressable
    accessibilityLabel={accessibilityLabel ?? label}
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    testID={testID}
  >
    <ZANDText style={[styles.label, labelStyle]}>{label}</ZANDText>
    <ZANDIcons height={20} icon="chevronRight" stroke={theme.color.foreground.default.secondary} width={20} />
  </Pressable>
);

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderColor: color.border.default.subtle,
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: spacing.md,
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: spacing.base,
    paddingVertical: spacing.md,
    width: '100%',
  },
  pressed: { backgroundColor: color.container.default.midtoneHovered },
  label: {
    ...typography.fonts.regular.normal,
    color: color.foreground.default.primary,
    flexShrink: 1,
    fontSize: typography.fontSizes.base,
  },
});
