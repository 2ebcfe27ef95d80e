/*
 * Gives the shared accordion the flat look of the filter sheet: no rounding or outer margins, and
 * a thin line below each section.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDAccordion } from '@/components/ZANDAccordion/ZANDAccordion';

interface FilterSectionProps {
  title: string;
  accessibilityLabel?: string;
  defaultExpanded?: boolean;
  testID?: string;
  children: ReactNode;
}

/**
 * The two styles come after the spread, so they hold whatever the props contain. Everything else
 * reaches the accordion unchanged.
 */
export const FilterSection = (props: FilterSectionProps) => (
  <ZANDAccordion {...props} containerStyle={styles.section} contentStyle={styles.content} />
);

const { color, spacing } = theme;

const styles = StyleSheet.create({
  section: {
    borderBottomColor: color.border.default.subtle,
    borderBottomWidth: 1,
    borderRadius: 0,
    marginHorizontal: 0,
    marginVertical: 0,
  },
  content: { paddingBottom: spacing.md, paddingTop: 0 },
});
