import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface AmenityNamesProps {
  title: string;
  data: readonly { name: string }[];
  testID?: string;
}

export const AmenityNames = ({ title, data, testID }: AmenityNamesProps) =>
  data.length > 0 && (
    <View style={styles.list} testID={testID}>
      <ZANDText accessibilityRole="header" style={styles.title}>
        {title}
      </ZANDText>
      {data.map(({ name }, index) => (
        <ZANDText key={index} style={styles.name}>
          {name}
        </ZANDText>
      ))}
    </View>
  );

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  list: { gap: spacing.sm },
  title: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.lg,
    lineHeight: spacing.xl,
  },
  name: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.base, lineHeight: 20 },
});
