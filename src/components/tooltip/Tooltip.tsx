/*
 * Shows the app's one tooltip as a bar of text that slides in and out at the foot of the window.
 * The message is first resolved into runs of plain or styled text. Those runs are then used twice:
 * drawn as nested texts, and joined into the one string that `useTooltipSlide` announces. That
 * hook also moves the bar and removes it from the store after dismissal, so this component holds
 * no state of its own.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import type { TooltipMessage } from '@/store/slices/tooltipSlice';

import { TooltipIds } from './TooltipIds';
import { normalizeAccessibilityMessage, resolveTooltipMessage } from './tooltipMessage';
import { useTooltipSlide } from './useTooltipSlide';

const { color, cornerRadius, shadows, spacing, typography } = theme;

export const TOOLTIP_HEIGHT = 2 * spacing.md + typography.fontSizes.sm;

/** A bar just above the bottom edge. It is read out when it comes up, and hidden from screen readers otherwise. */
export function Tooltip({ message, visible }: { message: TooltipMessage; visible: boolean }) {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const resolved = resolveTooltipMessage(message, t);
  // At rest the bar stands `bottom` above the edge, so its way out is its height plus that inset,
  // with `spacing.xl` to spare.
  const hiddenOffset = spacing.xl + bottom + TOOLTIP_HEIGHT;
  // The hook gets a joined string, not the runs: strings compare by value, so a new but equal
  // array doesn't start the announcement again.
  const slideStyle = useTooltipSlide(visible, normalizeAccessibilityMessage(resolved), hiddenOffset);

  return (
    <Animated.View
      aria-hidden
      style={[styles.box, { bottom, width: width - 2 * spacing.md }, slideStyle]}
      testID={TooltipIds.tooltipPortal}
    >
      {/* Runs inside one text share its lines. */}
      <ZANDText style={styles.text}>
        {[resolved].flat().map((run, index) => (
          // Runs have no names of their own and never change places.
          // oxlint-disable-next-line react/no-array-index-key
          <ZANDText
            key={index}
            style={[styles.text, typeof run !== 'string' && run.style]}
            testID={TooltipIds.tooltipText}
          >
            {typeof run === 'string' ? run : run.message}
          </ZANDText>
        ))}
      </ZANDText>
    </Animated.View>
  );
}

/**
 * `left` here and the width set in `Tooltip` leave `spacing.md` on both sides. Touches pass
 * through the bar to what lies beneath.
 */
const styles = StyleSheet.create({
  box: {
    ...shadows.tooltip,
    alignItems: 'center',
    backgroundColor: color.container.default.subtle,
    borderColor: color.border.default.strong,
    borderRadius: cornerRadius.sm,
    borderWidth: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    left: spacing.md,
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing.sm,
    pointerEvents: 'none',
    position: 'absolute',
    zIndex: 10,
  },
  text: {
    ...typography.fonts.medium.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.sm,
    textAlign: 'center',
  },
});
