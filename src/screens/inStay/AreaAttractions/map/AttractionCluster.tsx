import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { Marker } from '@/platform/maps/Marker';
import type { MapCluster } from '@/platform/maps/types';

export const CLUSTER_SIZE = 44;

/** Stands for places whose pins would cover one another, and opens into them. */
export function AttractionCluster({ coordinate, count, open }: Omit<MapCluster, 'id'>) {
  const { t } = useLocale();
  return (
    <Marker
      accessibilityLabel={t('stays.inStays.areaAttractions.clusterLabel', { count })}
      coordinate={coordinate}
      look={String(count)}
      onPress={open}
    >
      <View style={styles.bubble}>
        <ZANDText allowFontScaling={false} style={styles.count}>
          {count}
        </ZANDText>
      </View>
    </Marker>
  );
}

const { color, typography } = theme;

const styles = StyleSheet.create({
  bubble: {
    alignItems: 'center',
    backgroundColor: color.container.brand.primary,
    borderRadius: CLUSTER_SIZE / 2,
    height: CLUSTER_SIZE,
    justifyContent: 'center',
    width: CLUSTER_SIZE,
  },
  count: {
    ...typography.text.labelLarge,
    color: color.foreground.default.primaryInverted,
  },
});
