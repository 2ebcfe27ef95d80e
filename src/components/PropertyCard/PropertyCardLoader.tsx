import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDSkeleton } from '@/components/ZANDSkeleton/ZANDSkeleton';

/** As high as a card with its photos and texts, so that nothing moves when the hotels come. */
export const LIST_ITEM_HEIGHT = 220;

/** Stands in for a card. */
export function PropertyCardLoader({ testID }: { testID: string }) {
  return (
    <View style={styles.card} testID={`${testID}-loader`}>
      <ZANDSkeleton height={LIST_ITEM_HEIGHT} width="100%" />
      <View style={styles.row}>
        <ZANDSkeleton height={16} width={88} />
        <ZANDSkeleton height={16} width={60} />
      </View>
      <View style={styles.row}>
        <ZANDSkeleton height={16} width={215} />
        <ZANDSkeleton height={16} width={80} />
      </View>
    </View>
  );
}

const { spacing } = theme;

const styles = StyleSheet.create({
  card: { gap: spacing.sm },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing.sm,
    justifyContent: 'space-between',
  },
});
