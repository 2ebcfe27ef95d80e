/*
 * Shows a left-aligned text link with a translated label and passes presses on to the caller's
 * handler.
 */
import { StyleSheet, View } from 'react-native';

import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';

import { BookingIds } from '../BookingIds';

export function OrderSummaryCardRateDetailsLink({ onPress }: { onPress?: () => void }) {
  const { t } = useLocale();
  return (
    <View style={styles.frame} testID={BookingIds.rateDetailsLink}>
      <ZANDTextLink
        containerStyle={styles.link}
        label={t('book.booking.orderSummaryCard.cancellationRoomRateDetails')}
        onPress={onPress}
      />
    </View>
  );
}

/**
 * A column stretches its children; flex-start keeps the link as wide as its label.
 */
const styles = StyleSheet.create({ frame: { alignItems: 'flex-start' }, link: { minHeight: 44 } });
