import { Pressable, StyleSheet } from 'react-native';

import type { IconKey } from '@/components/icons/iconList';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDDivider } from '@/components/ZANDDivider/ZANDDivider';
import { ZANDText } from '@/components/ZANDText/ZANDText';

const ICON_SIZE = 12;

interface LinkRowProps {
  icon: IconKey;
  label: string;
  onPress: () => unknown;
}

/** A way out of the app, under a line. */
export const LinkRow = ({ icon, label, onPress }: LinkRowProps) => (
  <>
    <ZANDDivider height={StyleSheet.hairlineWidth} marginVertical={spacing.base} />
    <Pressable
      accessibilityLabel={label}
      accessibilityRole="link"
      onPress={() => void onPress()}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <ZANDIcons height={ICON_SIZE} icon={icon} stroke={color.foreground.brand.link} width={ICON_SIZE} />
      <ZANDText style={styles.label}>{label}</ZANDText>
    </Pressable>
  </>
);

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  // Reaches into the space around it, so that a finger meets it.
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm, marginVertical: -spacing.base, minHeight: 48 },
  pressed: { opacity: 0.7 },
  label: { color: color.foreground.brand.link, fontSize: typography.fontSizes.md },
});
