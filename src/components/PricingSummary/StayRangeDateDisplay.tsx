/*
 * Sets two dates side by side with an arrow between them, each in a column with an optional label
 * above its value. StayRangeDateDisplay fills in the defaults and hands each half of its props to
 * a DateColumn, so both dates look alike. The values are printed as they come, without parsing or
 * a check of their order.
 */
import { StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface StayRangeDateDisplayProps {
  /** Dates may stand without labels. */
  startLabel?: string;
  startValue: string;
  endLabel?: string;
  endValue: string;
  isSmall?: boolean;
  /**
   * Each id is optional by itself, and the whole object defaults to an empty one, so the lookups
   * in it need no guard.
   */
  testIds?: { startLabel?: string; startValue?: string; endLabel?: string; endValue?: string };
}

/** When a stay begins and when it ends. */
export const StayRangeDateDisplay = ({ testIds = {}, isSmall = false, ...props }: StayRangeDateDisplayProps) => (
  <View style={styles.row}>
    <DateColumn
      isSmall={isSmall}
      label={props.startLabel}
      labelTestID={testIds.startLabel}
      value={props.startValue}
      valueTestID={testIds.startValue}
    />
    <ZANDIcons height={20} icon="arrowRight" strokeWidth={1.6} style={styles.arrow} width={20} />
    <DateColumn
      isSmall={isSmall}
      label={props.endLabel}
      labelTestID={testIds.endLabel}
      value={props.endValue}
      valueTestID={testIds.endValue}
    />
  </View>
);

interface DateColumnProps {
  label?: string;
  value: string;
  isSmall: boolean;
  labelTestID?: string;
  valueTestID?: string;
}

/**
 * Being accessible makes the column one stop for a screen reader, which reads label and value
 * together. An undefined or empty label leaves out its text element altogether.
 */
const DateColumn = ({ label, value, isSmall, labelTestID, valueTestID }: DateColumnProps) => (
  <View accessible style={styles.column}>
    {label ? (
      <ZANDText style={[styles.label, isSmall && styles.smallLabel]} testID={labelTestID}>
        {label}
      </ZANDText>
    ) : null}
    <ZANDText style={[styles.value, isSmall && styles.smallValue]} testID={valueTestID}>
      {value}
    </ZANDText>
  </View>
);

const { color, spacing, typography } = theme;

/**
 * The small styles follow the normal ones in the style arrays, so they replace just what they set:
 * smallValue changes size and line height while colour and centring stay.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.md, justifyContent: 'center' },
  column: { alignItems: 'center', flexShrink: 1 },
  arrow: { marginHorizontal: spacing.sm },
  label: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.secondary,
    textAlign: 'center',
  },
  smallLabel: typography.text.note,
  value: {
    ...typography.text.display,
    color: color.foreground.default.primary,
    textAlign: 'center',
  },
  smallValue: { fontSize: typography.fontSizes.xxl, lineHeight: 28 },
});
