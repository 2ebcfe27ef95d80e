import { useEffect, useImperativeHandle, useRef, useState, type RefObject } from 'react';
import { type LayoutChangeEvent, Platform, View } from 'react-native';
import { Marker as PhoneMarker, type MapMarker } from 'react-native-maps';

import { hasMapKey } from './hasMapKey';
import type { MarkerProps } from './types';

const CENTRE = { x: 0.5, y: 0.5 };
/** Long enough for the content to be measured and drawn. */
const RETAKE_MS = 700;

/** By itself Android soon stops taking pictures, and begins again only when a size changes. */
function redraw({ current }: RefObject<MapMarker | null>) {
  if (Platform.OS === 'android') current?.redraw();
}

/** Whether the picture has to be taken: for a moment after each change. Always taking it would slow the map down. */
function useRetake(look: string, marker: RefObject<MapMarker | null>): boolean {
  const [taken, setTaken] = useState<string>();
  useEffect(() => {
    redraw(marker);
    const timer = setTimeout(() => {
      redraw(marker);
      setTaken(look);
    }, RETAKE_MS);
    return () => clearTimeout(timer);
  }, [look, marker]);
  return taken !== look;
}

/** The system's map of iPhones knows no anchor, only how far from the coordinate the content's centre stands. */
function useCenterOffset(anchor: typeof CENTRE) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  if (hasMapKey || anchor === CENTRE) return undefined;
  return {
    centerOffset: { x: (CENTRE.x - anchor.x) * size.width, y: (CENTRE.y - anchor.y) * size.height },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setSize(nativeEvent.layout),
  };
}

export function Marker({ ref, children, look = '', anchor = CENTRE, onPress, ...props }: MarkerProps) {
  const marker = useRef<MapMarker>(null);
  useImperativeHandle(ref, () => marker.current, []);
  const isChanging = useRetake(look, marker);
  const offset = useCenterOffset(anchor);
  return (
    <PhoneMarker
      {...props}
      {...offset}
      accessibilityRole={onPress && 'button'}
      anchor={anchor}
      onPress={(event) => {
        event.stopPropagation();
        onPress?.();
      }}
      ref={marker}
      tracksViewChanges={props.tracksViewChanges || isChanging}
    >
      {/* Android's picture is as large as the first native view, and views that only lay out have none by themselves. */}
      <View collapsable={false}>{children}</View>
    </PhoneMarker>
  );
}
