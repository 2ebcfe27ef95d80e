/*
 * A pressable card with a headset icon beside a label. It knows nothing of phone numbers: the
 * press goes straight to the handler it is given.
 */
import { Pressable, StyleSheet } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { MemberLevelsIds } from './MemberLevelsIds';

interface CallConciergeCardProps {
  /**
   * Both the visible text and the name that screen readers announce.
   */
  label: string;
  onPress: () => void;
  /**
   * Falls back to one fixed ID, so two cards on a screen need IDs of their own to be told apart.
   */
  testID?: string;
}

export const CallConciergeCard = ({
  label,
  onPress,
  testID = MemberLevelsIds.callConciergeCard,
}: CallConciergeCardProps) => (
  <Pressable
    accessibilityLabel={label}
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    testID={testID}
  >
    <ZANDIcons height={32} icon="headset" width={32} />
    <ZANDText style={styles.label}>{label}</ZANDText>
  </Pressable>
);

const { color, cornerRadius, shadows, spacing, typography } = theme;

/**
 * The label takes the width the icon leaves, so a long one wraps inside the card.
 */
const styles = StyleSheet.create({
  card: {
    ...shadows.cardSubtle,
    alignItems: 'center',
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.lg,
    flexDirection: 'row',
    gap: spacing.md,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.base,
  },
  pressed: { opacity: 0.8 },
  label: {
    ...typography.text.bodyStrong,
    color: color.foreground.brand.link,
    flex: 1,
  },
});
