import { StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { getTierColor } from '../../shared/memberTier';

interface PerksCardHeaderProps {
  title: string;
  subtitle: string;
  tierCode: string;
  testID?: string;
}

/** The top of a level's card, in the level's colour. */
export const PerksCardHeader = ({ title, subtitle, tierCode, testID = 'perks-card-header' }: PerksCardHeaderProps) => (
  <View style={styles.column}>
    <View style={[styles.header, { backgroundColor: getTierColor(tierCode) }]} testID={testID}>
      <ZANDText accessibilityRole="header" style={[styles.text, styles.title]}>
        {title}
      </ZANDText>
      <ZANDText style={styles.text}>{subtitle}</ZANDText>
    </View>
  </View>
);

const { color, cornerRadius, spacing, typography } = theme;

/** How much of a header shows under the next one: its title, with as much room above as below. */
export const PERKS_HEADER_PEEK = 55;
const TITLE_LINE = 24;

const styles = StyleSheet.create({
  column: { ...formColumn, paddingHorizontal: spacing.base },
  header: {
    borderTopLeftRadius: cornerRadius.lg,
    borderTopRightRadius: cornerRadius.lg,
    gap: spacing.md, // keeps the subtitle below that strip
    paddingBottom: spacing.base,
    paddingHorizontal: spacing.lg,
    paddingTop: (PERKS_HEADER_PEEK - TITLE_LINE) / 2,
  },
  text: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primaryInverted,
  },
  title: { fontSize: typography.fontSizes.xl, lineHeight: TITLE_LINE },
});
