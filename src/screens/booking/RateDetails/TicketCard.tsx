import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { theme } from '@/components/theme/theme';

interface TicketCardProps extends ViewProps {
  circleSize?: number;
  /** That of the page behind the card. */
  circleColor?: string;
  circleGap?: number;
}

const CIRCLE_SIZE = 25;

/** A card whose lower edge looks torn off, like a ticket's. */
export function TicketCard({
  children,
  circleSize = CIRCLE_SIZE,
  circleColor = theme.color.background.default.subtle,
  circleGap = theme.spacing.sm,
  ...props
}: TicketCardProps) {
  const [width, setWidth] = useState(0);
  const count = Math.max(0, Math.floor((width - 2 * circleGap) / (circleSize + circleGap)));
  const bite = {
    backgroundColor: circleColor,
    borderTopLeftRadius: circleSize / 2,
    borderTopRightRadius: circleSize / 2,
    height: circleSize / 2,
    width: circleSize,
  };
  return (
    <View {...props} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <View style={styles.body}>{children}</View>
      {count > 0 && (
        <View style={styles.edge}>
          {Array.from({ length: count }, (_, index) => (
            <View key={index} style={bite} />
          ))}
        </View>
      )}
    </View>
  );
}

const { color, cornerRadius, shadows, spacing } = theme;
const background = color.background.default.lightest;

const styles = StyleSheet.create({
  body: {
    ...shadows.sm,
    backgroundColor: background,
    borderTopLeftRadius: cornerRadius.md,
    borderTopRightRadius: cornerRadius.md,
    gap: spacing.base,
    padding: spacing.base,
  },
  edge: {
    backgroundColor: background,
    borderBottomLeftRadius: cornerRadius.md,
    borderBottomRightRadius: cornerRadius.md,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    marginTop: -1,
  },
});
