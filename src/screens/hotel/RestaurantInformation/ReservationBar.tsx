import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { formColumn } from '@/components/FormScreen/formColumn';
import { createShadow } from '@/components/theme/createShadow';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';

import { RestaurantInformationScreenIds } from './RestaurantInformationScreenIds';

export function ReservationBar({ onPress }: { onPress: () => unknown }) {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = Math.max(bottom + theme.spacing.sm, theme.spacing.xl);
  return (
    <View style={[styles.bar, { paddingBottom }]} testID={RestaurantInformationScreenIds.stickyBottomBar}>
      <ZANDButton
        label={t('book.propertyOverview.restaurantInformation.makeReservation')}
        onPress={onPress}
        style={styles.button}
        testID={RestaurantInformationScreenIds.makeReservationButton}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...createShadow('#000000', 0, -4, 0.08, 8),
    backgroundColor: theme.color.background.default.lightest,
    paddingHorizontal: theme.spacing.base,
    paddingTop: theme.spacing.base,
  },
  button: { ...formColumn, maxWidth: formColumn.maxWidth - 2 * theme.spacing.base },
});
