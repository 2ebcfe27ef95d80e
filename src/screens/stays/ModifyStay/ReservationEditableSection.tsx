/*
 * Shows one value of a stay under its heading, with a link beside it for changing that value. It
 * keeps no state: the caller hands in the finished text, and a press on the link goes straight to
 * `onEditPress`. A hairline divider closes the section, so several of them can be stacked.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDDivider } from '@/components/ZANDDivider/ZANDDivider';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';

interface ReservationEditableSectionProps {
  title: string;
  value: string;
  onEditPress: () => void;
  /**
   * The three test IDs travel together as `ids`: this one marks the whole section, the other two
   * the value and the link.
   */
  testID: string;
  valueTestID: string;
  editTestID: string;
}

/** One thing that the guest may choose anew. */
export function ReservationEditableSection({ title, value, onEditPress, ...ids }: ReservationEditableSectionProps) {
  const { t } = useLocale();
  return (
    <View style={styles.section} testID={ids.testID}>
      <ZANDText accessibilityRole="header" style={styles.title}>
        {title}
      </ZANDText>
      <View style={styles.row}>
        <ZANDText style={styles.value} testID={ids.valueTestID}>
          {value}
        </ZANDText>
        <ZANDTextLink
          accessibilityLabel={`${t('common.edit')} ${title}`}
          containerStyle={styles.link}
          label={t('common.edit')}
          onPress={onEditPress}
          testID={ids.editTestID}
        />
      </View>
      <ZANDDivider height={StyleSheet.hairlineWidth} />
    </View>
  );
}

const { color, spacing, typography } = theme;

/**
 * `flex: 1` gives the value the width that the link leaves, so a long value wraps instead of
 * pushing the link out of the row.
 */
const styles = StyleSheet.create({
  section: { gap: spacing.xs },
  title: {
    ...typography.text.heading,
    color: color.foreground.default.primary,
  },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.md },
  value: {
    color: color.foreground.default.secondary,
    flex: 1,
    ...typography.text.body,
  },
  link: { minHeight: 44 },
});
