import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { useDestinationPlaceholder } from './useDestinationPlaceholder';

/** The name of a test environment, after the question for the destination. */
export function EnvironmentLabel({ testID }: { testID?: string }) {
  const { environmentLabel } = useDestinationPlaceholder();
  if (!environmentLabel) return null;
  return (
    <ZANDText style={styles.environment} testID={testID}>
      {`(${environmentLabel})`}
    </ZANDText>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  environment: {
    ...typography.fonts.bold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.base,
    marginLeft: -spacing.sm,
  },
});
