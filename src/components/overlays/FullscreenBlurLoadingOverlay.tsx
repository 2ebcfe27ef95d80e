import { BlurView } from 'expo-blur';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';

interface FullscreenBlurLoadingOverlayProps {
  visible?: boolean;
  overlayTestID?: string;
  indicatorTestID?: string;
  /** What lies behind: Android blurs only a `BlurTargetView`, and shows a translucent layer without one. */
  blurTarget?: RefObject<View | null>;
}

/** Covers the screen while it must not be touched. */
export function FullscreenBlurLoadingOverlay({
  visible,
  overlayTestID,
  indicatorTestID,
  blurTarget,
}: FullscreenBlurLoadingOverlayProps) {
  if (!visible) return null;
  return (
    <BlurView
      blurMethod={blurTarget ? 'dimezisBlurView' : 'none'}
      blurTarget={blurTarget}
      intensity={20}
      style={styles.overlay}
      testID={overlayTestID}
    >
      <View style={styles.indicator} testID={indicatorTestID}>
        <FullscreenLoadingSpinner />
      </View>
    </BlurView>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', flex: 1, justifyContent: 'center', zIndex: 1000 },
  indicator: { flex: 1 },
});
