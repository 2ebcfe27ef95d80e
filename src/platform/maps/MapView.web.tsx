import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MapProps } from './types';

// The only place that asks for it: what two lazy screens share would load with the app's first page.
const BrowserMap = lazy(async () => ({ default: (await import('./browser/BrowserMap')).BrowserMap }));

/** Browsers draw the local hotel company's own map: coasts, towns and districts, without streets. */
export function MapView(props: MapProps) {
  const { style, testID, isStill = false, isHiddenFromReaders = false } = props;
  return (
    <View aria-hidden={isHiddenFromReaders} style={[styles.frame, isStill && styles.still, style]} testID={testID}>
      <Suspense>
        <BrowserMap {...props} />
      </Suspense>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  still: { pointerEvents: 'none' },
});
