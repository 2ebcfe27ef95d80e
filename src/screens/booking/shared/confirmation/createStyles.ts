import { StyleSheet } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';

const { color, spacing } = theme;

/** The page of a confirmation. Above a bar at its lower edge the last section can still be scrolled into view. */
export const createStyles = (hasStickyBar: boolean, bottomInset = 0) =>
  StyleSheet.create({
    container: { flex: 1 },
    scrollView: { backgroundColor: color.background.default.subtle, flex: 1 },
    scrollContent: {
      ...formColumn,
      flexGrow: 1,
      padding: spacing.base,
      ...(hasStickyBar && { paddingBottom: spacing['10xl'] + bottomInset }),
    },
    detailsNavSection: {
      borderBottomWidth: 1,
      borderColor: color.border.default.subtle,
      marginHorizontal: -spacing.base,
      marginTop: spacing.xl,
    },
  });
