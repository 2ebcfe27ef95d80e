import { useEffect, useState, type Ref } from 'react';
import { Marker as PhoneMarker, type MapMarker } from 'react-native-maps';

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

export function Marker({ ref, look = '', anchor = CENTRE, onPress, tracksViewChanges, ...props }: MarkerProps) {
  const isChanging = useRetake(look);
  return (
    <PhoneMarker
      {...props}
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
