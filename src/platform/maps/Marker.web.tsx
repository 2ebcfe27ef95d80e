import type { Marker as MapMarker } from 'leaflet';
import { use, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState, type KeyboardEvent } from 'react';
import { createPortal } from 'react-dom';

import { MapContext } from './browser/MapContext';
import type { Coordinate, MarkerProps } from './types';

const CENTRE = { x: 0.5, y: 0.5 };
/** The map lays markers further south above the others; this goes beyond. */
const ABOVE_ALL = 10_000;

/** An element of the page that the map carries along. */
export function Marker(props: MarkerProps) {
  const { ref, coordinate, anchor = CENTRE, children, accessibilityLabel, title, zIndex = 0, onPress } = props;
  const { latitude, longitude } = coordinate;
  const host = use(MapContext);
  const addMarker = host?.addMarker;
  const isPressable = Boolean(onPress);
  const marker = useRef<MapMarker>(null);
  const [place] = useState(() => document.createElement('div'));

  const press = useRef(onPress);
  useEffect(() => {
    press.current = onPress;
    marker.current?.setZIndexOffset(zIndex * ABOVE_ALL);
  });

  useLayoutEffect(() => {
    const added = addMarker?.(place, { latitude, longitude }, isPressable ? () => press.current?.() : undefined);
    marker.current = added ?? null;
    return () => void added?.remove();
  }, [addMarker, place, latitude, longitude, isPressable]);

  useImperativeHandle(ref, () => ({
    // A running animation moves it past React.
    setNativeProps: ({ coordinate: next }: { coordinate?: Coordinate }) => {
      if (next) marker.current?.setLatLng([next.latitude, next.longitude]);
    },
  }));

  const pressByKey = (event: KeyboardEvent) => {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    event.preventDefault();
    onPress?.();
  };
  const control = isPressable && {
    role: 'button',
    tabIndex: host?.isHiddenFromReaders ? -1 : 0,
    onFocus: () => marker.current && host?.reveal(marker.current),
    onKeyDown: pressByKey,
  };
  return createPortal(
    <div
      aria-label={accessibilityLabel}
      style={{ transform: `translate(${-100 * anchor.x}%, ${-100 * anchor.y}%)` }}
      title={title}
      {...control}
    >
      {children}
    </div>,
    place,
  );
}
