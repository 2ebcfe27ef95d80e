/*
 * Draws the label of a points tier as lines of text, splitting it at each slash and setting the
 * part after the colon in a heavier font.
 */
import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

/** "Free Night: 5,000 points / Discounted Night: From 750 points + cash" on two lines, each with its value in bold. */
export function PointRangeRow({ label, disabled }: { label: string; disabled: boolean }) {
  // False for an enabled row, which style arrays skip. The value needs it as well as the line,
  // since its own colour would otherwise win over the greyed one.
  const ink = disabled && styles.disabled;
  return label.split('/').map((half) => {
    // "Free Night: 5,000 points" gives "Free Night" and " 5,000 points"; the colon and a single
    // space are put back below. A half without a colon has no value and is shown as it is.
    const [title = '', value] = half.trim().split(':');
    return (
      <ZANDText key={half} style={[styles.line, ink]}>
        {value === undefined ? title : `${title}:`}
        {value !== undefined && <ZANDText style={[styles.value, ink]}>{` ${value.trim()}`}</ZANDText>}
      </ZANDText>
    );
  });
}

const { color, typography } = theme;

const styles = StyleSheet.create({
  line: { color: color.foreground.default.secondary, ...typography.text.note },
  value: { ...typography.fonts.medium.normal, color: color.foreground.default.secondary },
  disabled: { color: color.foreground.default.disabled },
});
