import { StyleSheet, View } from 'react-native';

import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';

/** Lies over a web page until it has loaded for the first time. */
export const PageSpinner = () => (
  <View style={styles.cover} testID="page-spinner">
    <FullscreenLoadingSpinner />
  </View>
);

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
