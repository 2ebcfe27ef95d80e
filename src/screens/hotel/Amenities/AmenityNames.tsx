/*
 * Lists amenity names under a heading, and draws neither when there are no names.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface AmenityNamesProps {
  title: string;
  /**
   * Nothing but the name is read, so richer records fit as well.
   */
  data: readonly { name: string }[];
  testID?: string;
}

/**
 * An empty list makes this false, which React renders as nothing. The index serves as key because
 * names aren't known to be unique.
 */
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
    ...typography.text.heading,
    color: color.foreground.default.primary,
  },
  name: { color: color.foreground.default.secondary, ...typography.text.body },
});
