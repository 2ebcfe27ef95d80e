import {
  type CSSProperties,
  startTransition,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';

import { listMarkers } from '../listMarkers';
import type { MapProps } from '../types';
import { createMap, type OpenMap } from './createMap';
import { MapContext } from './MapContext';

const frameStyle = { position: 'absolute', inset: 0 } as const;
/** The style sheet reads it. */
const getCoverStyle = (coveredBottom = 0) => ({ '--covered-bottom': `${coveredBottom}px` }) as CSSProperties;

export function BrowserMap(props: MapProps) {
  const { ref, initialRegion, children, clustering, accessibilityLabel, isHiddenFromReaders = false } = props;
  const frame = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<OpenMap>();
  const [view, setView] = useState({ region: initialRegion, width: 0 });

  const open = useEffectEvent((element: HTMLElement) => {
    const opened = createMap(element, { region: initialRegion, isStill: props.isStill ?? false });
    setMap(opened);
    return opened;
  });
  const settle = useEffectEvent((settled: typeof view) => {
    // Whoever moves the map on at once doesn't wait for its markers.
    startTransition(() => setView(settled));
    props.onRegionChangeComplete?.(settled.region);
  });
  const tell = useEffectEvent((event: 'onMapReady' | 'onMapLoaded' | 'onPress' | 'onPanDrag') => props[event]?.());

  useEffect(() => {
    if (!frame.current) return undefined;
    const opened = open(frame.current);
    opened.listen({ onSettle: (settled) => settle(settled), onEvent: (event) => tell(event) });
    return opened.close;
  }, []);

  useImperativeHandle(ref, () => ({
    animateToRegion: (...move) => map?.handle.animateToRegion(...move),
    fitToCoordinates: (...move) => map?.handle.fitToCoordinates(...move),
  }));

  return (
    <>
      <div
        aria-label={accessibilityLabel}
        ref={frame}
        role="region"
        style={{ ...frameStyle, ...getCoverStyle(props.coveredBottom) }}
        tabIndex={isHiddenFromReaders || props.isStill ? -1 : 0}
      />
      {map && (
        <MapContext value={{ addMarker: map.addMarker, reveal: map.reveal, isHiddenFromReaders }}>
          {children}
          {listMarkers(clustering, view, (coordinates, edgePadding) =>
            map.handle.fitToCoordinates(coordinates, { edgePadding }),
          )}
        </MapContext>
      )}
    </>
  );
}
