/*
 * Draws the centred head of a stay: the hotel's name, its address and the confirmation number,
 * with an optional pill above and an explanation below. It is plain output of its props and holds
 * no state.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDPill } from '@/components/ZANDPill/ZANDPill';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

interface StayHeaderProps {
  /**
   * One object feeds two places, the pill at the top and the explanation at the bottom. Without it
   * both are left out; without an explanation only the pill shows.
   */
  welcomePill?: { label: string; testID: string; explanation?: string };
  propertyName: string;
  address: string;
  /**
   * Written after a "#", so "123" ends the line as "#123"; pass it without the sign.
   */
  confirmationNumber: string;
}

/** Which stay this is. */
export function StayHeader({ welcomePill, propertyName, address, confirmationNumber }: StayHeaderProps) {
  const { t } = useLocale();
  return (
    <View style={styles.header}>
      {welcomePill && (
        <ZANDPill
          borderColor="transparent"
          label={welcomePill.label}
          readOnly
          style={styles.pill}
          testID={welcomePill.testID}
        />
      )}
      <ZANDText accessibilityRole="header" style={styles.name}>
        {propertyName}
      </ZANDText>
      <ZANDText style={styles.line}>{address}</ZANDText>
      <ZANDText style={styles.line}>{`${t('stays.inStays.stayDetails.confirmation')} #${confirmationNumber}`}</ZANDText>
      {welcomePill?.explanation && <ZANDText style={styles.explanation}>{welcomePill.explanation}</ZANDText>}
    </View>
  );
}

const { color, spacing, typography } = theme;

/**
 * The minimum heights keep the room for the name and the lines while their texts are empty, so the
 * header doesn't jump when they arrive. In line and explanation the typography is spread after the
 * colour and would override it if it had one; in name the colour comes last and wins.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: spacing.xs, paddingHorizontal: spacing.xl, paddingVertical: spacing.xl },
  pill: { alignSelf: 'center', marginBottom: spacing.sm },
  name: {
    ...typography.text.display,
    color: color.foreground.default.primaryInverted,
    minHeight: 32,
    textAlign: 'center',
  },
  line: {
    color: color.foreground.default.primaryInverted,
    ...typography.text.note,
    minHeight: 18,
    textAlign: 'center',
  },
  explanation: {
    color: color.foreground.default.primaryInverted,
    ...typography.text.bodyStrong,
    marginTop: spacing.sm,
    textAlign: 'center',
  },
});
