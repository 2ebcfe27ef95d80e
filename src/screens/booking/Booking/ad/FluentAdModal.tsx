import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated, { css, type CSSAnimationKeyframes } from 'react-native-reanimated';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { useHasBeenSeen } from '@/navigation/useHasBeenSeen';
import { useDialogBehavior } from '@/platform/dialog/useDialogBehavior';

export const FluentAdModalIds = {
  scrim: 'fluent-ad-modal-scrim',
  card: 'fluent-ad-modal-card',
  close: 'fluent-ad-modal-close',
  adContainer: 'fluent-ad-modal-ad-container',
  container: 'fluent-ad-modal-container',
  widgetWrapper: 'fluent-ad-modal-widget-wrapper',
} as const;

interface FluentAdModalProps {
  /** Until then the modal lies beneath the screen, out of sight and reach. */
  isReady: boolean;
  onDismiss: () => void;
  children: ReactNode;
}

/**
 * Lies over the whole screen until it is closed, by a press beside the ad too. Who is about to press a button must not hit
 * the ad: its card grows downwards only, and it takes no press before it can have been read.
 */
export function FluentAdModal({ isReady, onDismiss, children }: FluentAdModalProps) {
  const { height } = useWindowDimensions();
  const hasBeenSeen = useHasBeenSeen(isReady);
  return (
    <Animated.View
      accessibilityViewIsModal={isReady}
      aria-hidden={!isReady}
      aria-modal={isReady}
      role="dialog"
      style={[styles.root, { paddingTop: height * 0.12 }, isReady ? [styles.above, motion.appearing] : styles.beneath]}
      tabIndex={-1}
      testID={FluentAdModalIds.container}
    >
      <Pressable
        accessibilityLabel="Close ad"
        accessibilityRole="button"
        onPress={onDismiss}
        style={StyleSheet.absoluteFill}
        testID={FluentAdModalIds.scrim}
      />
      <View style={styles.card} testID={FluentAdModalIds.card}>
        {isReady && <Closing onClose={onDismiss} />}
        <View style={[styles.ad, !hasBeenSeen && styles.unread]} testID={FluentAdModalIds.adContainer}>
          <ScrollView>{children}</ScrollView>
        </View>
      </View>
    </Animated.View>
  );
}

/** The button, the Escape key and the phone's Back button. */
function Closing({ onClose }: { onClose: () => void }) {
  const ref = useDialogBehavior(onClose, 'Ad');
  return (
    <View ref={ref} style={styles.top}>
      <Pressable
        accessibilityLabel="Close"
        accessibilityRole="button"
        hitSlop={4}
        onPress={onClose}
        style={styles.close}
        testID={FluentAdModalIds.close}
      >
        <ZANDIcons height={20} icon="close" stroke={theme.color.foreground.brand.link} width={20} />
      </Pressable>
    </View>
  );
}

const { color, cornerRadius, spacing } = theme;

const styles = StyleSheet.create({
  root: {
    ...StyleSheet.absoluteFill,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
    padding: spacing.base,
  },
  // The confirmation itself lies as high as 100,000.
  above: { elevation: 49, zIndex: 100_001 },
  beneath: { pointerEvents: 'none', zIndex: -1 },
  card: {
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.lg,
    maxHeight: '100%',
    overflow: 'hidden',
  },
  top: { alignItems: 'flex-end', padding: spacing.xs },
  close: { alignItems: 'center', height: 36, justifyContent: 'center', width: 36 },
  ad: { flexShrink: 1, pointerEvents: 'box-none', width: '100%' },
  unread: { pointerEvents: 'none' },
});

const appear: CSSAnimationKeyframes<ViewStyle> = { from: { opacity: 0 }, to: { opacity: 1 } };

const motion = css.create({ appearing: { animationDuration: '300ms', animationName: appear } });
