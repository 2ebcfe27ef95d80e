import { startTransition, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, useWindowDimensions } from 'react-native';

/** Of months that stand one under the other, the first and the last that reach into a stretch of the list. */
const findMonths = (tops: readonly number[], start: number, end: number) => ({
  first: tops.findLastIndex((top) => top <= Math.max(0, start)),
  last: tops.findLastIndex((top) => top < end),
});

/** So many points above and below what is in sight are drawn too, to be there before a scroll reaches them. */
const DRAW_DISTANCE = 326;

/** Which months to draw. The first one comes alone, to be there at once, and the others right after it. */
export function useDrawnMonths(tops: readonly number[]) {
  const { height } = useWindowDimensions();
  const offset = useRef(0);
  const [drawn, setDrawn] = useState(() => findMonths(tops, 0, 1));

  const update = (viewHeight: number) => {
    const next = findMonths(tops, offset.current - DRAW_DISTANCE, offset.current + viewHeight + DRAW_DISTANCE);
    setDrawn((last) => (last.first === next.first && last.last === next.last ? last : next));
  };
  const updateLater = useEffectEvent((viewHeight: number) => startTransition(() => update(viewHeight)));
  useEffect(() => updateLater(height), [height]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
    update(nativeEvent.layoutMeasurement.height);
  };
  return { drawn, onScroll };
}
