import { useRef, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

type Place = Pick<LayoutRectangle, 'y' | 'height'>;

/** Where the headers lie in the content, once all of them are known. */
export function useStackPlaces(keys: readonly string[]) {
  const measured = useRef(new Map<string, Place>());
  const [places, setPlaces] = useState<ReadonlyMap<string, Place>>(new Map());

  const measureHeader = (key: string, { nativeEvent }: LayoutChangeEvent) => {
    const { y, height } = nativeEvent.layout;
    const known = measured.current.get(key);
    if (known?.y === y && known.height === height) return;
    measured.current.set(key, { y, height });
    if (keys.every((each) => measured.current.has(each))) setPlaces(new Map(measured.current));
  };
  return { places: keys.flatMap((key) => places.get(key) ?? []), measureHeader };
}

/** The height of a box, 0 until it is known. */
export function useHeight() {
  const [height, setHeight] = useState(0);
  return [height, ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height)] as const;
}
