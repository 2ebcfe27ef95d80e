import { useRef } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';

import { type ChangeRange, dragThumb, findTouchedThumb, type Range, type Thumb } from './geometry';

interface Drag {
  thumb: Thumb;
  /** The range when the touch began: the other thumb keeps its value from then. */
  range: Range;
  /** How far the track's start lies from that of the page. */
  origin: number;
}

/** Takes every touch on the slider. A touch that doesn't move changes nothing. */
export function useRangeSliderPanResponder(range: Range, trackWidth: number, thumbSize: number, onChange: ChangeRange) {
  const drag = useRef<Drag>(undefined);
  const start = ({ nativeEvent: { locationX, pageX } }: GestureResponderEvent) => {
    const thumb = findTouchedThumb(locationX, { ...range, trackWidth }, thumbSize);
    drag.current = { thumb, range, origin: pageX - locationX };
  };
  const move = ({ nativeEvent: { pageX } }: GestureResponderEvent) => {
    if (!drag.current) return;
    const { thumb, range: startRange, origin } = drag.current;
    onChange(...dragThumb(thumb, pageX - origin, { ...startRange, trackWidth }));
  };
  const end = () => {
    drag.current = undefined;
  };
  const handlers: ViewProps = {
    onStartShouldSetResponder: () => trackWidth > 0,
    onMoveShouldSetResponder: () => trackWidth > 0,
    onResponderTerminationRequest: () => false, // the sheet scrolls under the finger otherwise
    onResponderGrant: start,
    onResponderMove: move,
    onResponderRelease: end,
    onResponderTerminate: end,
  };
  return handlers;
}
