import { StyleSheet, View } from 'react-native';

import { LoadingSpinner } from './LoadingSpinner';

/** The spinner in the middle of all the space that its parent has left. */
export function FullscreenLoadingSpinner() {
  return (
    <View style={styles.space}>
      {/* The app's screens are light, also where the browser's owner prefers dark ones. */}
      <LoadingSpinner variant="light" />
    </View>
  );
}

const styles = StyleSheet.create({ space: { alignItems: 'center', flex: 1, justifyContent: 'center' } });
