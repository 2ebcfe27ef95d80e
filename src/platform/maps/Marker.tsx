import { useEffect, useState, type Ref } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Marker as PhoneMarker, type MapMarker } from 'react-native-maps';

import { hasMapKey } from './hasMapKey';
import type { MarkerProps } from './types';

const CENTRE = { x: 0.5, y: 0.5 };
/** Long enough for the content to be measured and drawn. */
const RETAKE_MS = 700;

/** Whether the picture has to be taken: for a moment after each change. Always taking it would slow the map down. */
function useRetake(look: string): boolean {
  const [taken, setTaken] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setTaken(look), RETAKE_MS);
    return () => clearTimeout(timer);
  }, [look]);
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

export function Marker({ ref, look = '', anchor = CENTRE, onPress, tracksViewChanges, ...props }: MarkerProps) {
  const isChanging = useRetake(look);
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
      ref={ref as Ref<MapMarker>}
      tracksViewChanges={tracksViewChanges || isChanging}
    />
  );
}
