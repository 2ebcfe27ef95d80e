import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { BrowserMap } from './browser/BrowserMap';
import type { MapProps } from './types';

const RETRY_MS = 3000;

const importMap = () => import('./browser/BrowserMap');

/**
 * The map library and all that draws with it. Only this place asks for it: what two lazy screens share would load with
 * the app's first page. A guest who has lost the network for a moment gets the map a little later.
 */
function useBrowserMap() {
  const [loaded, setLoaded] = useState<{ Map: typeof BrowserMap }>();
  useEffect(() => {
    let retry: ReturnType<typeof setTimeout> | undefined;
    let isClosed = false;
    const load = async () => {
      try {
        const code = await importMap();
        if (!isClosed) setLoaded({ Map: code.BrowserMap });
      } catch {
        if (!isClosed) retry = setTimeout(() => void load(), RETRY_MS);
      }
    };
    void load();
    return () => {
      isClosed = true;
      clearTimeout(retry);
    };
  }, []);
  return loaded;
}

/** Browsers draw the local hotel company's own map: coasts, towns, districts, and streets of its own. */
export function MapView(props: MapProps) {
  const { style, testID, isStill = false, isHiddenFromReaders = false } = props;
  const loaded = useBrowserMap();
  return (
    <View aria-hidden={isHiddenFromReaders} style={[styles.frame, isStill && styles.still, style]} testID={testID}>
      {loaded && <loaded.Map {...props} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  still: { pointerEvents: 'none' },
});
