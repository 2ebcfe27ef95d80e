/*
 * Shows one bordered row with a message and a link beside it. The caller supplies the translated
 * texts and decides what a press does, so the notice holds no state.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';

interface ResultsNoticeProps {
  message: string;
  actionLabel: string;
  onAction: () => void;
}

/** Trouble with all hotels of the list at once, and the way on. */
export function ResultsNotice({ message, actionLabel, onAction }: ResultsNoticeProps) {
  // On Android the polite live region lets a screen reader announce a changed message without
  // interrupting what it is reading.
  return (
    <View accessibilityLiveRegion="polite" style={styles.notice}>
      <ZANDText style={styles.message}>{message}</ZANDText>
      <ZANDTextLink containerStyle={styles.action} label={actionLabel} onPress={onAction} />
    </View>
  );
}

const { color, cornerRadius, spacing, typography } = theme;

/**
 * The message's flex of 1 makes it take the free width and wrap, so a long text doesn't push the
 * link out of the row.
 */
const styles = StyleSheet.create({
  notice: {
    alignItems: 'center',
    backgroundColor: color.background.default.lightest,
    borderColor: color.border.default.subtle,
    borderRadius: cornerRadius.md,
    borderWidth: 1,
    flexDirection: 'row',
    gap: spacing.md,
    marginHorizontal: spacing.sm,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.xs,
  },
  message: { color: color.foreground.default.primary, flex: 1, fontSize: typography.fontSizes.md, lineHeight: 18 },
  action: { minHeight: 44 },
});
