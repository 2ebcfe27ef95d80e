/*
 * Turns a count and a goal into one share between 0 and 1 and draws the bar from it: the width of
 * the coloured fill, the place of the pill with the count, and whether the goal still gets a pill
 * of its own. The track and the goal are placed absolutely in the row, so they take no room from
 * the pill that moves along it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { OfferDetailIds } from '../OfferDetailIds';
import { getGradientColorAt } from './getGradientColorAt';

/**
 * Depends on the theme alone, so it is worked out once, when the module loads.
 */
const gradient = [getGradientColorAt(0), getGradientColorAt(1)] as const;

interface ProgressTrackerNumericProps {
  currentValue: number;
  goalValue: number;
  label?: string;
}

/** A bar that fills up to a number, such as nights stayed of those needed. */
export function ProgressTrackerNumeric({ currentValue, goalValue, label }: ProgressTrackerNumericProps) {
  // Kept between 0 and 1, as it serves both as a width and as a flex weight; a goal of 0 or less
  // gives 0 instead of a division by zero. With 3 of 10 the fill takes 30%, and the empty views
  // beside the pill share the room it leaves as 0.3 to 0.7. With 12 of 10 the share is 1: the
  // goal's pill goes, and the count stands at the right end and still reads 12.
  const share = goalValue > 0 ? Math.min(1, Math.max(0, currentValue / goalValue)) : 0;
  return (
    <View
      accessibilityLabel={label}
      accessibilityRole="progressbar"
      accessible
      aria-valuemax={goalValue}
      aria-valuemin={0}
      aria-valuenow={currentValue}
      style={styles.tracker}
      testID={OfferDetailIds.progressTrackerNumeric}
    >
      {label ? <ZANDText style={styles.label}>{label}</ZANDText> : null}
      <View style={styles.row}>
        <View style={styles.track}>
          <LinearGradient
            colors={gradient}
            end={{ x: 1, y: 0 }}
            start={{ x: 0, y: 0 }}
            style={[styles.fill, { width: `${share * 100}%` }]}
          />
        </View>
        {share < 1 && (
          <View style={[styles.pill, styles.goal]}>
            <ZANDText style={[styles.value, styles.goalValue]}>{goalValue.toLocaleString()}</ZANDText>
          </View>
        )}
        <View style={{ flex: share }} />
        <View style={[styles.pill, share === 1 && styles.reached]}>
          <ZANDText style={styles.value}>{currentValue.toLocaleString()}</ZANDText>
        </View>
        <View style={{ flex: 1 - share }} />
      </View>
    </View>
  );
}

const { color, cornerRadius, spacing, typography } = theme;
const PILL = 32;
/**
 * Lower than the pill, so the track starts (32 - 8) / 2 = 12 down to run through the pill's
 * middle.
 */
const BAR = 8;

const styles = StyleSheet.create({
  tracker: { gap: spacing.sm },
  label: {
    ...typography.text.labelSmall,
    color: color.foreground.default.secondary,
  },
  row: { alignItems: 'center', flexDirection: 'row', minHeight: PILL },
  track: {
    backgroundColor: color.foreground.default.quaternary,
    borderRadius: cornerRadius.full,
    height: BAR,
    left: 0,
    overflow: 'hidden',
    position: 'absolute',
    right: 0,
    top: (PILL - BAR) / 2,
  },
  fill: { borderRadius: cornerRadius.full, height: BAR },
  pill: {
    alignItems: 'center',
    backgroundColor: color.foreground.brand.highlight,
    borderRadius: cornerRadius.full,
    height: PILL,
    justifyContent: 'center',
    minWidth: PILL,
    paddingHorizontal: spacing.sm,
  },
  goal: {
    backgroundColor: color.background.default.lightest,
    borderColor: color.foreground.brand.highlight,
    borderWidth: 2,
    position: 'absolute',
    right: 0,
  },
  reached: { backgroundColor: color.container.brand.secondary },
  value: {
    ...typography.text.labelSmall,
    color: color.foreground.default.primaryInverted,
  },
  goalValue: { color: color.foreground.brand.primary },
});
