/*
 * Draws a titled row of tiles from a list of features worked out elsewhere; nothing about the
 * hotel is decided here. The id of a feature is its React key, the end of its test ID and the last
 * part of its text key, so a new feature needs a text under that same id.
 */
import { StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { SectionTitle } from '@/screens/booking/shared/confirmation/SectionTitle';

import type { getExclusiveFeatures } from './getExclusiveFeatures';

/** What awaits guests with the app at this hotel; nothing where nothing does. */
export function ExclusiveFeatures({ features }: { features: ReturnType<typeof getExclusiveFeatures> }) {
  const { t } = useLocale();
  // Otherwise the section title would stand over an empty row.
  if (features.length === 0) return null;
  // Each tile is one element to a screen reader, which reads the label; the icon is hidden from
  // it.
  return (
    <View>
      <SectionTitle>{t('stays.upcomingStayDetails.exclusiveFeatures')}</SectionTitle>
      <View style={styles.tiles}>
        {features.map(({ id, icon }) => (
          <View accessible key={id} style={styles.tile} testID={`exclusive-feature-${id}`}>
            <ZANDIcons aria-hidden height={24} icon={icon} width={24} />
            <ZANDText style={styles.label}>{t(`stays.upcomingStayDetails.${id}`)}</ZANDText>
          </View>
        ))}
      </View>
    </View>
  );
}

const { color, cornerRadius, spacing, typography } = theme;

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: spacing.md, justifyContent: 'center' },
  tile: {
    alignItems: 'center',
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    flex: 1,
    gap: spacing.sm,
    padding: spacing.md,
  },
  label: {
    color: color.foreground.default.primary,
    ...typography.text.note,
    textAlign: 'center',
  },
});
