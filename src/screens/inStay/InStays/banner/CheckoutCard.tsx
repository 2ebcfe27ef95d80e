/*
 * Draws a row with an icon, its texts and, while it can be pressed, an arrow. Two props steer it
 * together: isCompleted swaps the icon, the visible text and the spoken label, and the presence of
 * onPress decides whether an unfinished check-out can be tapped. The colours and styles are read
 * from the theme once, when the module loads.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

interface CheckoutCardProps {
  checkoutTime: string;
  isCompleted?: boolean;
  /** Without it the card only tells the time. */
  onPress?: () => void;
  testID: string;
}

/** Leads to the check-out, or tells that it is done. */
export function CheckoutCard({ checkoutTime, isCompleted = false, onPress, testID }: CheckoutCardProps) {
  const { t } = useLocale();
  const label = t('stays.inStays.checkoutCard.label');
  const completed = t('stays.inStays.checkoutCard.completed');
  // Completion wins over the handler: a completed card is disabled even when onPress is given. The
  // role, the disabled state and the arrow all hang on this one value, so they can't contradict
  // each other.
  const isEnabled = !isCompleted && onPress !== undefined;
  return (
    <Pressable
      accessibilityLabel={isCompleted ? completed : `${label}: ${checkoutTime}`}
      accessibilityRole={isEnabled ? 'button' : 'text'}
      disabled={!isEnabled}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      testID={testID}
    >
      <ZANDIcons height={32} icon={isCompleted ? 'checkmarkCircleOutline' : 'mobileCheckout'} stroke={INK} width={32} />
      <View style={styles.texts}>
        {isCompleted ? (
          <ZANDText style={styles.strong}>{completed}</ZANDText>
        ) : (
          <>
            <ZANDText style={styles.label}>{label}</ZANDText>
            <ZANDText style={styles.strong}>{checkoutTime}</ZANDText>
          </>
        )}
      </View>
      {isEnabled && <ZANDIcons height={12} icon="arrowRight" stroke={INK} width={12} />}
    </Pressable>
  );
}

const { color, cornerRadius, shadows, spacing, typography } = theme;
/**
 * Used by the component above, which is fine because its body first runs after the whole module
 * has been evaluated.
 */
const INK = color.foreground.brand.primary;

const styles = StyleSheet.create({
  card: {
    ...shadows.sm,
    alignItems: 'center',
    alignSelf: 'stretch',
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    flexDirection: 'row',
    gap: spacing.md,
    minHeight: 70,
    paddingHorizontal: spacing.base,
    paddingVertical: spacing.md,
  },
  pressed: { opacity: 0.9 },
  texts: { flex: 1 },
  label: { color: color.foreground.default.secondary, ...typography.text.note },
  strong: {
    ...typography.text.headingTight,
    color: color.foreground.default.primary,
  },
});
