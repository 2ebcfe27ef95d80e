import { StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useDestinationPlaceholder } from '@/screens/SearchFocus/shared/useDestinationPlaceholder';

/** What follows the destination: the name of a test environment, and the microphone of the screen that a press opens. */
export function FieldEnd() {
  const { environmentLabel } = useDestinationPlaceholder();
  return (
    <>
      {environmentLabel && <ZANDText style={styles.environment}>{`(${environmentLabel})`}</ZANDText>}
      <View style={styles.microphone}>
        <ZANDIcons height={22} icon="microphone" width={13} />
      </View>
    </>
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
  microphone: { marginLeft: 'auto' },
});
