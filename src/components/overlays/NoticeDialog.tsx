import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { css, type CSSAnimationKeyframes } from 'react-native-reanimated';

import { useCoversPages } from '@/platform/screenReader/useCoversPages';

interface NoticeDialogProps {
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** One of them holds the reference of `useDialogBehavior`. */
  children: ReactNode;
}

/** Covers the window, and keeps screen readers from what lies behind. */
export function NoticeDialog({ style, testID, children }: NoticeDialogProps) {
  const ref = useCoversPages();
  return (
    <Animated.View
      accessibilityViewIsModal
      aria-modal
      ref={ref}
      role="dialog"
      style={[StyleSheet.absoluteFill, style, motion.appearing]}
      tabIndex={-1}
      testID={testID}
    >
      {children}
    </Animated.View>
  );
}

const appear: CSSAnimationKeyframes<ViewStyle> = { from: { opacity: 0 }, to: { opacity: 1 } };

const motion = css.create({ appearing: { animationDuration: '200ms', animationName: appear } });
