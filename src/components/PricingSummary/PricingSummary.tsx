import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDDivider } from '@/components/ZANDDivider/ZANDDivider';

interface PricingSummaryProps {
  children: ReactNode;
  testID?: string;
}

/** Rows of a price that belong together. */
export const PricingSummary = ({ children, testID }: PricingSummaryProps) => (
  <View style={styles.group} testID={testID}>
    {children}
  </View>
);

export const PricingSummaryDivider = () => <ZANDDivider marginVertical={theme.spacing.xs} />;

const styles = StyleSheet.create({
  group: { backgroundColor: theme.color.background.default.lightest, gap: theme.spacing.sm },
});
