import { Pressable, StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { spacebarPress } from '@/platform/spacebar/spacebarPress';

interface PriceToggleTabProps {
  label: string;
  isSelected: boolean;
  isDisabled?: boolean;
  onPress: () => void;
  testID: string;
}

export function PriceToggleTab({ label, isSelected, isDisabled = false, onPress, testID }: PriceToggleTabProps) {
  return (
    <Pressable
      accessibilityRole="tab"
      aria-selected={isSelected}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.tab, isSelected && styles.selectedTab]}
      testID={testID}
      {...spacebarPress}
    >
      <ZANDText style={[styles.label, isSelected && styles.selectedLabel, isDisabled && styles.disabledLabel]}>
        {label}
      </ZANDText>
    </Pressable>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  tab: {
    borderBottomColor: color.border.default.subtle,
    borderBottomWidth: 1,
    height: 40,
    justifyContent: 'center',
    paddingBottom: 1, // as much as the selected tab's line is thicker: the words stay on one line
    paddingHorizontal: spacing.base,
  },
  selectedTab: { borderBottomColor: color.foreground.brand.primary, borderBottomWidth: 2, paddingBottom: 0 },
  label: {
    ...typography.fonts.regular.normal,
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.base,
  },
  selectedLabel: { ...typography.fonts.semiBold.normal, color: color.foreground.brand.primary },
  disabledLabel: { color: color.foreground.default.disabled },
});
