import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';

/** Stands where the map will be. */
export const MapViewLoader = () => <View style={styles.loader} />;

const styles = StyleSheet.create({
  loader: { flex: 1, backgroundColor: theme.color.foreground.default.quaternary },
});
