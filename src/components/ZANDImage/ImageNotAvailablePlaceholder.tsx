import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import cameraIcon from '../../../assets/icons/camera.png';
import { fallbackImageSources } from './staticImages';
import { ZANDImage } from './ZANDImage';
import { ZANDImageBackground } from './ZANDImageBackground';

export type ImageNotAvailablePlaceholderProps = {
  style?: StyleProp<ViewStyle>;
  /**
   * The parts derive their IDs from this one: "room" gives "room-label", "room-icon" and
   * "room-text". `iconTestID` and `textTestID` take precedence over the derived ones, and without
   * any of them the parts have no ID.
   */
  testID?: string;
  iconTestID?: string;
  textTestID?: string;
  /** Puts the icon and the words in the middle instead of above the lower quarter. */
  centerLabel?: boolean;
};

/** Stands where a picture is missing: a property photo, a camera and words that say so. */
export function ImageNotAvailablePlaceholder({
  style,
  testID,
  iconTestID,
  textTestID,
  centerLabel = false,
}: ImageNotAvailablePlaceholderProps) {
  const { t } = useLocale();
  // Used twice: as the visible text and as the name of the box, which is `accessible` and so hides
  // its children from screen readers as separate elements.
  const words = t('common.imageNotAvailable');
  // Later siblings are drawn over earlier ones, so the photo, the shade and the label must keep
  // this order.
  return (
    <View accessibilityLabel={words} accessibilityRole="image" accessible style={[styles.box, style]} testID={testID}>
      <ZANDImageBackground contentFit="cover" source={fallbackImageSources.property} style={styles.photo} />
      <View style={styles.shade} />
      <View style={[styles.label, !centerLabel && styles.lowLabel]} testID={testID && `${testID}-label`}>
        <ZANDImage
          contentFit="contain"
          source={cameraIcon}
          style={styles.icon}
          testID={iconTestID ?? (testID && `${testID}-icon`)}
        />
        <ZANDText style={styles.words} testID={textTestID ?? (testID && `${testID}-text`)}>
          {words}
        </ZANDText>
      </View>
    </View>
  );
}

const { color, spacing, typography } = theme;

/**
 * Photo and shade lie outside the layout, so a centred label is alone in it and the box centres
 * it. A low label leaves the layout too: in a box 200 high its lower edge is 50 above the bottom.
 * Then nothing inside gives the box a height, and it has to come from `style` or the parent.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: color.background.default.subtle,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  photo: { ...StyleSheet.absoluteFill, backgroundColor: color.container.default.tone20 },
  // Keeps the words readable, whatever the photo shows behind them.
  shade: { ...StyleSheet.absoluteFill, backgroundColor: color.container.default.tone50 },
  label: { alignItems: 'center', gap: spacing.md, justifyContent: 'center' },
  lowLabel: { bottom: '25%', position: 'absolute' },
  icon: { height: 38, width: 38 },
  words: { color: color.background.default.lightest, fontSize: typography.fontSizes.base, textAlign: 'center' },
});
