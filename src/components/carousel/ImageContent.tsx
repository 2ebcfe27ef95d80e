/*
 * Draws a slide's picture to fill its box, and lays a fallback over it after a failure or on
 * request. The address is first clamped to the window width, and the result keys the inner
 * component, so its counters belong to one picture. A failure stores the number of the attempt,
 * which lets an effect start a timer. The timer raises the attempt, and as that is the key of the
 * image, a new image mounts and loads again.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ImageNotAvailablePlaceholder } from '@/components/ZANDImage/ImageNotAvailablePlaceholder';
import { staticImages } from '@/components/ZANDImage/staticImages';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { clampToWindowWidth } from '@/content/images/clampImageWidth';

/**
 * Waits before the second, third and fourth attempt. The length is also the number of the last
 * attempt: with three waits, attempts run from 0 to 3.
 */
const RETRY_DELAYS_MS = [2000, 4000, 8000];

export type ImageContentProps = {
  address?: string | null;
  /** Stem of the test ids. */
  testID: string;
  index: number;
  style?: StyleProp<ViewStyle>;
  height: number;
  /** Covers the picture although it hasn't failed. */
  forceFallback?: boolean;
  fallback?: 'splash' | 'placeholder';
  /**
   * Matters only for the placeholder; the splash picture has no label.
   */
  centerFallbackLabel?: boolean;
  /** Called on every load and on every failure. */
  onImageLoad?: (hasFailed: boolean) => void;
  /** Called when the last attempt has failed. */
  onLoadError?: () => void;
};

/** A slide's picture. One that fails is tried three times more, with a fallback over it meanwhile. */
export function ImageContent({ address, ...props }: ImageContentProps) {
  const source = clampToWindowWidth(address ?? '');
  // Another picture starts with fresh attempts.
  return <RetriedImage {...props} key={source} source={source} />;
}

function RetriedImage({
  source,
  testID,
  index,
  style,
  height,
  forceFallback = false,
  fallback = 'placeholder',
  centerFallbackLabel = false,
  onImageLoad,
  onLoadError,
}: Omit<ImageContentProps, 'address'> & { source: string }) {
  const [attempt, setAttempt] = useState(0);
  // Undefined until an attempt fails and again after a load. It keeps the old number while the
  // next attempt is loading, which holds the overlay in place until that attempt succeeds.
  const [failedAttempt, setFailedAttempt] = useState<number>();

  useEffect(() => {
    const delay = RETRY_DELAYS_MS[attempt];
    // Once the timer has moved attempt from 0 to 1, failedAttempt is still 0, so no new wait
    // begins until attempt 1 fails too. Attempt 3 finds no delay and ends the series.
    if (failedAttempt !== attempt || delay === undefined) return;
    const timer = setTimeout(() => setAttempt(attempt + 1), delay);
    return () => clearTimeout(timer);
  }, [failedAttempt, attempt]);

  const handleLoad = () => {
    setFailedAttempt(undefined);
    onImageLoad?.(false);
  };
  const handleError = () => {
    setFailedAttempt(attempt);
    onImageLoad?.(true);
    // Earlier failures reach only onImageLoad, since another attempt follows them.
    if (attempt === RETRY_DELAYS_MS.length) onLoadError?.();
  };

  const overlayTestID = `${testID}-fallback-overlay-${index}`;
  return (
    <View style={[style, { height }]}>
      <ZANDImage
        allowDownscaling
        contentFit="cover"
        enforceEarlyResizing
        key={attempt}
        onImageError={handleError}
        onLoad={handleLoad}
        recyclingKey={source}
        source={source}
        style={StyleSheet.absoluteFill}
        testID={`${testID}-item-${index}`}
      />
      {(forceFallback || failedAttempt !== undefined) &&
        (fallback === 'splash' ? (
          <ZANDImage
            contentFit="cover"
            source={staticImages.splashImage}
            style={StyleSheet.absoluteFill}
            testID={overlayTestID}
          />
        ) : (
          <ImageNotAvailablePlaceholder
            centerLabel={centerFallbackLabel}
            style={StyleSheet.absoluteFill}
            testID={overlayTestID}
          />
        ))}
    </View>
  );
}
