/*
 * Draws a list of pressable rows, one per item and in the order given, each with an icon, a text
 * and a chevron. It holds no state: a press goes straight to the item's own `onPress`, and the row
 * dims only while it is held.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import type { IconKey } from '@/components/icons/iconList';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

export interface RewardsRelatedLinkItem {
  icon: IconKey;
  /**
   * Also the row's React key and its spoken name, so it must be unique within one list: two items
   * with the same label would share a key.
   */
  label: string;
  onPress: () => void;
  testID?: string;
}

interface RewardsRelatedLinksSectionProps {
  items: readonly RewardsRelatedLinkItem[];
  testID?: string;
}

/** Leads to the programme's other pages. */
export const RewardsRelatedLinksSection = ({ items, testID }: RewardsRelatedLinksSectionProps) => (
  <View style={styles.list} testID={testID}>
    {items.map(({ icon, label, onPress, testID: rowTestID }) => (
      <Pressable
        accessibilityLabel={label}
        accessibilityRole="button"
        key={label}
        onPress={onPress}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        testID={rowTestID}
      >
        <ZANDIcons icon={icon} />
        <ZANDText style={styles.label}>{label}</ZANDText>
        <ZANDIcons height={20} icon="chevronRight" stroke={theme.color.foreground.brand.primary} width={20} />
      </Pressable>
    ))}
  </View>
);

const { color, spacing, typography } = theme;

/**
 * `formColumn` is spread first in `row`, so the properties after it win where both set the same
 * one.
 */
const styles = StyleSheet.create({
  list: { backgroundColor: color.background.default.subtle },
  row: {
    ...formColumn,
    alignItems: 'center',
    borderColor: color.border.default.subtle,
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: spacing.md,
    minHeight: spacing['5xl'],
    paddingHorizontal: spacing.base,
    paddingVertical: spacing.md,
  },
  pressed: { opacity: 0.7 },
  label: {
    ...typography.fonts.bold.normal,
    color: color.foreground.default.primary,
    flex: 1,
    fontSize: typography.fontSizes.base,
    lineHeight: spacing.lg,
  },
});
