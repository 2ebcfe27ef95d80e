import { StyleSheet } from 'react-native';

import { Hushed } from '@/components/PropertyCard/Hushed';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { IconRow } from './IconRow';
import type { UpcomingStay } from './types';

type UpcomingContentProps = Omit<UpcomingStay, 'variant'>;

export function UpcomingContent({
  sectionLabel,
  locationLines,
  partyDescription,
  nightsLabel,
  stayDates,
}: UpcomingContentProps) {
  return (
    <Hushed style={{ gap: theme.spacing.xs }}>
      <ZANDText style={styles.section}>{sectionLabel}</ZANDText>
      <ZANDText numberOfLines={3} style={styles.location}>
        {locationLines.join(', ')}
      </ZANDText>
      <IconRow icon="family" text={partyDescription} />
      <IconRow icon="suitcase" text={nightsLabel} />
      <IconRow icon="calendar" style={styles.dates} text={stayDates} />
    </Hushed>
  );
}

const { color, letterSpacing, typography } = theme;

const styles = StyleSheet.create({
  section: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.tertiary,
    fontSize: typography.fontSizes.xs,
    letterSpacing: letterSpacing['016'],
    textTransform: 'uppercase',
  },
  location: {
    ...typography.text.bodyStrong,
    color: color.foreground.brand.link,
  },
  dates: { fontSize: typography.fontSizes.md },
});
