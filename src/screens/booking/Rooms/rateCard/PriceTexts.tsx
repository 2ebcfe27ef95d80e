import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { priceStyles } from '@/components/PropertyCard/styles';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

/** A price in large figures, the cents small and raised. */
export const PriceFigures = ({ figures, cents }: { figures: string; cents?: string }) => (
  <View style={styles.row}>
    <ZANDText style={priceStyles.amount}>{figures}</ZANDText>
    {cents && <ZANDText style={priceStyles.cents}>{cents}</ZANDText>}
  </View>
);

/** What the figures stand for. */
export const PriceCaption = ({ children }: { children: ReactNode }) => (
  <ZANDText style={[priceStyles.small, priceStyles.toEnd]}>{children}</ZANDText>
);

/** The money beside points, within the caption. */
export const PriceAddition = ({ children }: { children: string }) => (
  <ZANDText style={styles.addition}>{children}</ZANDText>
);

const { color, typography } = theme;

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', flexDirection: 'row' },
  addition: { ...typography.fonts.semiBold.normal, color: color.foreground.default.primary },
});
