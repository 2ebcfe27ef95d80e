import { Pressable, StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface AppInfoRowProps {
  title: string;
  subtitle?: string;
  onPress: () => void;
  testID: string;
}

export const AppInfoRow = ({ title, subtitle, onPress, testID }: AppInfoRowProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    testID={testID}
  >
    <View style={styles.texts}>
      <ZANDText style={styles.title}>{title}</ZANDText>
      {Boolean(subtitle) && <ZANDText style={styles.subtitle}>{subtitle}</ZANDText>}
    </View>
    <ZANDIcons height={20} icon="chevronRight" stroke={color.foreground.brand.primary} strokeWidth={1.6} width={20} />
  </Pressable>
);

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    backgroundColor: color.background.default.subtle,
    borderBottomColor: color.border.default.subtle,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: spacing.md,
    minHeight: spacing['5xl'],
    paddingVertical: spacing.md,
  },
  pressed: { opacity: 0.7 },
  texts: { flex: 1, gap: spacing.xs },
  title: {
    ...typography.text.labelSmall,
    color: color.foreground.default.secondary,
  },
  subtitle: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.md },
});
