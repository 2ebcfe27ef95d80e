/*
 * Draws a ringed checkmark that tells by colour alone whether a condition is met.
 */
import { StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';

const { border, foreground } = theme.color;

/** Green once what stands beside it is done. */
export function CheckIcon({ met }: { met: boolean }) {
  // One colour serves both the ring and the mark. While unmet, the mark is still drawn, in the
  // border colour, so the layout stays the same.
  const color = met ? foreground.system.positive : border.default.strong;
  return (
    <View style={[styles.ring, { borderColor: color }]}>
      <ZANDIcons
        height={theme.typography.fontSizes.base}
        icon="checkmark"
        stroke={color}
        width={theme.typography.fontSizes.base}
      />
    </View>
  );
}

/**
 * Width and height are equal and the radius is half of them, which makes the ring a circle.
 */
const size = theme.spacing.xl;

const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    borderRadius: size / 2,
    borderWidth: 1.5,
    height: size,
    justifyContent: 'center',
    width: size,
  },
});
