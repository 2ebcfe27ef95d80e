import { StyleSheet, View } from 'react-native';

import { NoConnection } from '@/components/NoConnection/NoConnection';
import { theme } from '@/components/theme/theme';
import { useIsOnline } from '@/store/useIsOnline';

/** Stands where the map will be. Without a network it comes as soon as there is one again. */
export function MapViewLoader() {
  const isOnline = useIsOnline();
  return <View style={[styles.loader, !isOnline && styles.offline]}>{!isOnline && <NoConnection />}</View>;
}

const { color } = theme;

const styles = StyleSheet.create({
  loader: { backgroundColor: color.foreground.default.quaternary, flex: 1 },
  offline: { backgroundColor: color.background.default.subtle },
});
