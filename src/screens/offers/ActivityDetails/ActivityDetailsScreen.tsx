/*
 * Lays out one entry of the member's activity, taken whole from the route's parameters, so nothing
 * is fetched here. `describeActivity` turns the entry into finished strings, and the rows only
 * place them. From top to bottom come the hotel with its date, the points of each part with their
 * total, the facts of the stay, and the disclaimer. The title and subtitle are shown just as the
 * entry brings them.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDDivider } from '@/components/ZANDDivider/ZANDDivider';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { ActivityDetailRow, ActivityDetailRowLeft, ActivityDetailRowLeftValue } from './ActivityDetailRow';
import { ActivityDetailsIds } from './ActivityDetailsIds';
import { describeActivity } from './describeActivity';
import { Disclaimer } from './Disclaimer';

/** How a stay came to its points. */
export function ActivityDetailsScreen() {
  const { t } = useLocale();
  // Added to the padding at the end of the list, so the last lines can be scrolled clear of the
  // system bar at the bottom edge.
  const { bottom } = useSafeAreaInsets();
  // The entry must be passed when navigating here: without parameters this line throws.
  const { activity } = useRoute<RouteProp<RouteParams, typeof Screens.ActivityDetails>>().params;
  // The language comes from the store, so a change of language renders the page again with dates
  // and numbers written anew.
  const details = describeActivity(activity, useAppSelector(selectLanguage), t);
  // Parts of the breakdown carry no id of their own, so their position serves as key and as the
  // end of the test ID: the second part ends in "-1". The total stands outside that list and is
  // shown even when the breakdown is empty.
  return (
    <ScrollView
      bounces={false}
      contentContainerStyle={[styles.sections, { paddingBottom: bottom + spacing['2xl'] }]}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      testID={ActivityDetailsIds.accountActivityDetailScrollView}
    >
      <View>
        <ZANDText accessibilityRole="header" style={styles.hotel} testID={ActivityDetailsIds.hotelName}>
          {activity.subtitle}
        </ZANDText>
        <ActivityDetailRowLeft testID={ActivityDetailsIds.activityDetailDate} value={details.date} />
        <ActivityDetailRowLeft testID={ActivityDetailsIds.activityDetailNights} value={activity.title} />
        <ActivityDetailRowLeft testID={ActivityDetailsIds.activityDetailLocation} value={activity.subtitle} />
      </View>
      <View>
        {details.breakdown.map((row, index) => (
          <ActivityDetailRow {...row} key={index} testID={`${ActivityDetailsIds.activityBreakdownItem}-${index}`} />
        ))}
        <ZANDDivider marginVertical={spacing.md} />
        <ActivityDetailRow
          isEmphasized
          label={t('activityDetails.pointsEarned.total')}
          testID={ActivityDetailsIds.activityBreakdownTotal}
          value={details.total}
        />
      </View>
      <View>
        <ActivityDetailRowLeftValue
          label={t('activityDetails.staySummary.arrivalDate')}
          testID={ActivityDetailsIds.staySummaryArrival}
          value={details.arrival}
        />
        <ActivityDetailRowLeftValue
          label={t('activityDetails.staySummary.departureDate')}
          testID={ActivityDetailsIds.staySummaryDeparture}
          value={details.departure}
        />
        <ActivityDetailRowLeftValue
          label={t('activityDetails.staySummary.roomRate')}
          testID={ActivityDetailsIds.staySummaryRoomRate}
          value={details.roomRate}
        />
        <ActivityDetailRowLeftValue
          label={t('activityDetails.staySummary.nights')}
          testID={ActivityDetailsIds.staySummaryNights}
          value={details.nights}
        />
      </View>
      <Disclaimer />
    </ScrollView>
  );
}

const { color, spacing, typography } = theme;

/**
 * `paddingBottom` in the component comes after `sections` in the style array and so replaces the
 * bottom part of its `padding`; the other three sides keep `spacing.base`.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.lightest, flex: 1 },
  sections: { ...formColumn, gap: spacing['2xl'], padding: spacing.base },
  hotel: {
    ...typography.text.display,
    color: color.foreground.default.primary,
    marginBottom: spacing.sm,
  },
});
