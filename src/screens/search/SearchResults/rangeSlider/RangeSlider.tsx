/*
 * Draws a slider with two thumbs and reports each new range to the caller. Its only state is the
 * measured track width: while that is 0, just the background track is drawn and touches are
 * refused. Drags and screen reader actions both end in onValueChange, and the thumbs move only
 * once the caller passes the new values back in.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';

import { type ChangeRange, placeThumbs, type Range, valueToPosition } from './geometry';
import { useRangeSliderAccessibility } from './useRangeSliderAccessibility';
import { useRangeSliderPanResponder } from './useRangeSliderPanResponder';

/**
 * From Range, minValue and maxValue are what is chosen, minimumValue and maximumValue the limits.
 */
interface RangeSliderProps extends Range {
  /**
   * Called on every move of a drag, even when the values come out unchanged.
   */
  onValueChange: ChangeRange;
  minimumTrackTintColor?: string;
  maximumTrackTintColor?: string;
  thumbTintColor?: string;
  thumbSize?: number;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /**
   * Used for speech only: the slider itself shows no numbers.
   */
  formatValue?: (value: number) => string;
  testID?: string;
}

/** Chooses a range with two thumbs. The caller keeps both values. */
export function RangeSlider({
  minValue,
  maxValue,
  minimumValue,
  maximumValue,
  onValueChange,
  minimumTrackTintColor = color.foreground.brand.link,
  maximumTrackTintColor = color.container.default.tone20,
  thumbTintColor = color.foreground.brand.link,
  thumbSize = 25,
  accessibilityLabel,
  accessibilityHint,
  formatValue = String,
  testID,
}: RangeSliderProps) {
  const [trackWidth, setTrackWidth] = useState(0);
  const range = { minValue, maxValue, minimumValue, maximumValue };
  const track = { ...range, trackWidth };
  const touchHandlers = useRangeSliderPanResponder(range, trackWidth, thumbSize, onValueChange);
  const speech = { accessibilityLabel, accessibilityHint, formatValue };
  const accessibilityProps = useRangeSliderAccessibility(range, speech, onValueChange);
  const { minThumbLeft, maxThumbLeft } = placeThumbs(track, thumbSize);
  // The coloured stretch follows the true values, not the thumbs, which placeThumbs may push
  // apart. With limits of 100 and 300 on 200 points, 120 to 280 starts at 20 and is 160 wide.
  const start = valueToPosition(minValue, track);
  const width = Math.max(0, valueToPosition(maxValue, track) - start);
  const getPartId = (part: string) => testID && `${testID}-${part}`;
  // A thumb of 25 gets a top of 7.5, which puts its middle at 20, level with the track's.
  const thumb = [
    styles.thumb,
    { backgroundColor: thumbTintColor, height: thumbSize, top: (HEIGHT - thumbSize) / 2, width: thumbSize },
  ];

  return (
    <View
      {...touchHandlers}
      {...accessibilityProps}
      onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}
      style={styles.slider}
      testID={testID}
    >
      <View style={[styles.track, { backgroundColor: maximumTrackTintColor }]} testID={getPartId('track')} />
      {trackWidth > 0 && (
        <>
          <View
            style={[styles.track, { backgroundColor: minimumTrackTintColor, left: start, width }]}
            testID={getPartId('active-track')}
          />
          <View style={[thumb, { left: minThumbLeft }]} testID={getPartId('min-thumb')} />
          <View style={[thumb, { left: maxThumbLeft }]} testID={getPartId('max-thumb')} />
        </>
      )}
    </View>
  );
}

/**
 * Declared below the component, yet usable in its default parameters, because those are evaluated
 * at each call, after the module has loaded.
 */
const { color, cornerRadius, shadows } = theme;
const HEIGHT = 40;

/**
 * Track and thumbs take no pointer events, so the slider itself is the touch target and locationX
 * counts from its left edge, as findTouchedThumb needs.
 */
const styles = StyleSheet.create({
  slider: { height: HEIGHT, userSelect: 'none' },
  track: {
    borderRadius: 2,
    height: 4,
    left: 0,
    pointerEvents: 'none',
    position: 'absolute',
    top: HEIGHT / 2 - 2,
    width: '100%',
  },
  thumb: { ...shadows.mapPin, borderRadius: cornerRadius.full, pointerEvents: 'none', position: 'absolute' },
});
