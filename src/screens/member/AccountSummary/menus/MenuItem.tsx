/*
 * Draws one pressable row with an icon, a label and a chevron, and leaves what the press does to
 * its caller.
 */
import { Pressable, StyleSheet } from 'react-native';

import type { IconKey } from '@/components/icons/iconList';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

export interface MenuItemProps {
  icon: IconKey;
  label: string;
  onPress: () => void;
  /**
   * Meant for the first row of a list and off by default, as a later row already has the lower
   * line of the one before it.
   */
  hasTopDivider?: boolean;
  testID: string;
}

/**
 * The label is also the accessibility label, so the button is read by the text it shows. The style
 * is a function because the row fades while it is held down.
 */
export const MenuItem = ({ icon, label, onPress, hasTopDivider = false, testID }: MenuItemProps) => (
  <Pressable
    accessibilityLabel={label}
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.row, hasTopDivider && styles.first, pressed && styles.pressed]}
    testID={testID}
  >
    <ZANDIcons fill="none" height={20} icon={icon} stroke={theme.color.border.default.strong} width={20} />
    <ZANDText style={styles.label}>{label}</ZANDText>
    <ZANDIcons height={20} icon="chevronRight" stroke={theme.color.foreground.brand.link} width={20} />
  </Pressable>
);

const { color, spacing, typography } = theme;

/**
 * Three rows make four lines: a lower one each and an upper one on the first. The label takes the
 * space left over, which pushes the chevron to the far edge.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: color.border.default.subtle,
    flexDirection: 'row',
    gap: spacing.md,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.base,
  },
  first: { borderTopWidth: 1 },
  pressed: { opacity: 0.7 },
  label: {
    ...typography.fonts.bold.normal,
    color: color.foreground.default.secondary,
    flex: 1,
    fontSize: typography.fontSizes.md,
    lineHeight: 18,
  },
});
