import { Pressable, StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';

import { InformationContent } from './InformationContent';
import { PastContent } from './PastContent';
import { PropertyCardPicture } from './PropertyCardPicture';
import type { PropertyCardSmallProps } from './types';
import { UpcomingContent } from './UpcomingContent';

/**
 * A hotel's picture beside a few texts. The card's own button lies under its content, which lets presses through except
 * on the heart, the picture and the content's buttons: buttons inside a button can't be reached with a screen reader.
 */
export function PropertyCardSmall(props: PropertyCardSmallProps) {
  const { onPress, testID } = props;
  return (
    <View style={styles.card}>
      <Pressable
        accessibilityLabel={getLabel(props)}
        accessibilityRole="button"
        disabled={!onPress}
        onPress={onPress}
        style={({ pressed }) => [StyleSheet.absoluteFill, pressed && styles.pressed]}
        testID={testID}
      />
      <PropertyCardPicture {...props} />
      <View style={styles.content}>
        {props.variant === 'upcoming' ? (
          <UpcomingContent {...props} />
        ) : props.variant === 'information' ? (
          <InformationContent {...props} />
        ) : (
          <PastContent {...props} />
        )}
      </View>
    </View>
  );
}

function getLabel(props: PropertyCardSmallProps): string {
  if (props.variant === 'upcoming') return `${props.sectionLabel} ${props.locationLines.join(', ')}`;
  if (props.variant === 'information') return [props.title, props.location].filter(Boolean).join(', ');
  return [props.propertyName, props.stayDates].filter(Boolean).join(', ');
}

const { color, cornerRadius, shadows, spacing } = theme;

const styles = StyleSheet.create({
  card: {
    ...shadows.cardSubtle,
    backgroundColor: color.container.default.lightest,
    borderRadius: cornerRadius.md,
    flexDirection: 'row',
    overflow: 'hidden',
  },
  pressed: { backgroundColor: color.container.default.midtoneHovered },
  content: { flex: 1, justifyContent: 'center', padding: spacing.md, pointerEvents: 'box-none' },
});
