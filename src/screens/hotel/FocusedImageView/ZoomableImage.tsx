import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { ImageNotAvailablePlaceholder } from '@/components/ZANDImage/ImageNotAvailablePlaceholder';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';
import { usePictureKeys } from '@/platform/pictureKeys/usePictureKeys';

import { useZoom } from './useZoom';

/** How far an arrow key moves a picture that is zoomed in. */
const KEY_STEP = 80;

interface ZoomableImageProps {
  uri: string;
  testID?: string;
  onSwipeLeft?: () => void;
  onSwipeRight?: () => void;
  /** The keyboard's way back. */
  onClose?: () => void;
}

/** A picture as large as the screen, which can be looked at closely. */
export function ZoomableImage({ uri, testID, onSwipeLeft, onSwipeRight, onClose }: ZoomableImageProps) {
  const { width, height } = useWindowDimensions();
  const isActive = useSafeIsFocused();
  const [failedUri, setFailedUri] = useState<string>();
  const { gesture, style, zoomBy, moveBy } = useZoom({ onSwipeLeft, onSwipeRight });

  const move = (across: number, down: number) => {
    if (moveBy(-across * KEY_STEP, -down * KEY_STEP)) return;
    if (across > 0) onSwipeLeft?.();
    if (across < 0) onSwipeRight?.();
  };
  usePictureKeys({ isActive, zoomBy, move, close: () => onClose?.() });

  return (
    <GestureDetector gesture={gesture} touchAction="none">
      <View style={styles.frame} testID={testID}>
        <Animated.View style={[styles.picture, { height, width }, style]}>
          <ZANDImage
            contentFit={width > height ? 'cover' : 'contain'}
            onImageError={() => setFailedUri(uri)}
            onLoad={() => setFailedUri((failed) => (failed === uri ? undefined : failed))}
            source={uri}
            style={{ height, width }}
            testID={testID && `${testID}-image`}
          />
          {failedUri === uri && (
            <ImageNotAvailablePlaceholder
              centerLabel
              style={[styles.placeholder, { height: (width * 2) / 3, width }]}
              testID={testID && `${testID}-fallback`}
            />
          )}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', flex: 1, justifyContent: 'center', overflow: 'hidden' },
  picture: { alignItems: 'center', justifyContent: 'center' },
  placeholder: { position: 'absolute' },
});
