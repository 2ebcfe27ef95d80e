import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';

import { getRateDetailsHotel } from './getRateDetailsHotel';
import { RateDetailsHeader } from './RateDetailsHeader';
import { RatePolicies } from './RatePolicies';
import { RatePricing } from './RatePricing';
import { SelectRateBar } from './SelectRateBar';
import { TicketCard } from './TicketCard';

/** All that a rate comes to, and what it asks of the guest. */
export function RateDetailsScreen() {
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.RateDetails>>();
  const hotel = getRateDetailsHotel(params);
  return (
    <View style={styles.screen}>
      <ScrollView tabIndex={0} contentContainerStyle={!params.readOnly && styles.clearOfBar}>
        <RateDetailsHeader {...hotel} extraPaddingBottom={HEADER_OVERLAP} />
        <View style={styles.content}>
          <TicketCard>
            <RatePricing {...params} />
          </TicketCard>
          <RatePolicies rate={params.rate} />
        </View>
      </ScrollView>
      {!params.readOnly && <SelectRateBar {...params} />}
    </View>
  );
}

/** The ticket lies over the lower edge of the hotel's band. */
const HEADER_OVERLAP = 18;
const { color, spacing } = theme;

const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.subtle, flex: 1 },
  clearOfBar: { paddingBottom: spacing['7xl'] },
  content: { ...formColumn, gap: spacing.xl, marginTop: -HEADER_OVERLAP, padding: spacing.base, paddingTop: 0 },
});
