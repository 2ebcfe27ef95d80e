import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { AccountHeroIds } from './AccountHeroIds';

interface NightsCountProps {
  nights: number;
  of: number;
  /** "Nights", where no line below names them. */
  unit?: string;
}

/** "9 of 15", the first number large. */
export function NightsCount({ nights, of, unit }: NightsCountProps) {
  const { t } = useLocale();
  return (
    <View accessible style={styles.row} testID={AccountHeroIds.nightsDisplay}>
      <ZANDText style={[styles.text, styles.nights]} testID={AccountHeroIds.currentNights}>
        {nights}
      </ZANDText>
      <ZANDText style={styles.text} testID={AccountHeroIds.requiredNights}>
        {[t('account.tierProgress.of'), of, unit].filter((part) => part !== undefined).join(' ')}
      </ZANDText>
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { alignItems: 'baseline', flexDirection: 'row', gap: spacing.xs, justifyContent: 'center' },
  text: {
    ...typography.text.labelLarge,
    color: color.foreground.default.primaryInverted,
  },
  nights: { fontSize: typography.fontSizes['6xxl'], lineHeight: 36 },
});
