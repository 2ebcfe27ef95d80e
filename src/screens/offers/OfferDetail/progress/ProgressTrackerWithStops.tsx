/*
 * Draws a row of labels above a row of markers joined by segments, both from the same list. One
 * number, the completed stops, splits them: what lies before it is done, the marker at that index
 * is where the guest stands, and what follows keeps the pending colour. A stop's colour comes from
 * its place in the list, so a filled segment begins and ends in the shades of the markers beside
 * it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { OfferDetailIds } from '../OfferDetailIds';
import { getGradientColorAt } from './getGradientColorAt';

interface ProgressTrackerWithStopsProps {
  /**
   * A count of finished stops, and so also the index of the one that comes next.
   */
  completedStops: number;
  stopLabels: readonly string[];
}

/** Named steps on a line, coloured up to the one that comes next. */
export function ProgressTrackerWithStops({ completedStops, stopLabels }: ProgressTrackerWithStopsProps) {
  const count = stopLabels.length;
  // A number outside the list is moved to its nearer end. With 1 of 3, markers 0 and 1 are
  // coloured, marker 1 has the inner dot, and the first segment is filled while the second stays
  // pending. With 3 of 3 everything is coloured and the dot is gone, as no index equals 3.
  const completed = Math.min(count, Math.max(0, completedStops));
  // Spreads the stops evenly over the gradient: three of them get 0, 0.5 and 1. For a single stop
  // the lower bound of 1 prevents 0 / 0.
  const getColor = (stop: number) => getGradientColorAt(stop / Math.max(1, count - 1));
  return (
    <View
      accessibilityLabel={stopLabels.join(', ')}
      accessibilityRole="progressbar"
      accessible
      aria-valuemax={count}
      aria-valuemin={0}
      aria-valuenow={completed}
      style={styles.tracker}
      testID={OfferDetailIds.progressTrackerWithStops}
    >
      <View style={styles.labels}>
        {stopLabels.map((label, index) => (
          <ZANDText
            key={index}
            style={[
              styles.label,
              index === 0 && styles.first,
              index > 0 && index === count - 1 && styles.last,
              index < completed && styles.done,
            ]}
          >
            {label}
          </ZANDText>
        ))}
      </View>
      <View style={styles.bar}>
        {stopLabels.map((_, index) => (
          <Fragment key={index}>
            <View style={[styles.marker, index <= completed && { backgroundColor: getColor(index) }]}>
              {index === completed && <View style={styles.current} />}
            </View>
            {index < count - 1 && (
              <LinearGradient
                colors={index < completed ? [getColor(index), getColor(index + 1)] : [PENDING, PENDING]}
                end={{ x: 1, y: 0 }}
                start={{ x: 0, y: 0 }}
                style={styles.segment}
              />
            )}
          </Fragment>
        ))}
      </View>
    </View>
  );
}

const { color, cornerRadius, spacing, typography } = theme;
const PENDING = color.foreground.default.quaternary;

const styles = StyleSheet.create({
  tracker: { gap: spacing.sm },
  labels: { alignItems: 'flex-end', flexDirection: 'row', gap: spacing.xs },
  label: {
    ...typography.text.labelSmall,
    color: color.foreground.default.tertiary,
    flex: 1,
    textAlign: 'center',
  },
  first: { textAlign: 'left' },
  last: { textAlign: 'right' },
  done: { color: color.foreground.default.primary },
  bar: { alignItems: 'center', flexDirection: 'row' },
  marker: {
    alignItems: 'center',
    backgroundColor: PENDING,
    borderRadius: cornerRadius.full,
    height: 12,
    justifyContent: 'center',
    width: 12,
  },
  current: {
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.full,
    height: 6,
    width: 6,
  },
  segment: { borderRadius: cornerRadius.full, flex: 1, height: 8, marginHorizontal: spacing.xs },
});
