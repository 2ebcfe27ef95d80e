/*
 * Draws the entries of one day as a single card, in the order given. Only the first is told that
 * it is first, which leaves out the line above it.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import type { MemberActivityItem } from '@/navigation/offerParams';

import { ActivityItem } from './ActivityItem';

/** All that happened on one day. */
export const ActivityGroup = ({ activities }: { activities: readonly MemberActivityItem[] }) => (
  <View style={styles.card} testID="activity-day">
    {activities.map((activity, index) => (
      <ActivityItem activity={activity} isFirst={index === 0} key={index} />
    ))}
  </View>
);

const { color, cornerRadius, spacing } = theme;

/**
 * Hidden overflow clips the rows to the card's rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    marginBottom: spacing.md,
    overflow: 'hidden',
  },
});
