import { Pressable, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useGutter } from '@/components/PropertyCard/useGutter';
import { theme } from '@/components/theme/theme';
import { ZANDImage, type ZANDImageProps } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface ImageTextCardProps {
  title: string;
  /** Empty when there is no picture. */
  imageUri: string;
  fallbackImage: ZANDImageProps['fallbackSource'];
  onPress: () => void;
  height?: number;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Cuts a longer title; without it the card grows. */
  titleLines?: number;
  imageContentPosition?: ZANDImageProps['contentPosition'];
  testID?: string;
}

/** A picture with its name on it, pressable as a whole. */
export function ImageTextCard({
  title,
  imageUri,
  fallbackImage,
  onPress,
  height = 158,
  containerStyle,
  textStyle,
  titleLines,
  imageContentPosition,
  testID,
}: ImageTextCardProps) {
  const isWide = useGutter() > 0;
  return (
    <Pressable
      accessibilityLabel={title}
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.card, { minHeight: height }, pressed && styles.pressed, containerStyle]}
      testID={testID}
    >
      <ZANDImage
        aria-hidden
        contentFit="cover"
        contentPosition={isWide ? getWidePosition(imageContentPosition) : imageContentPosition}
        enforceEarlyResizing
        fallbackSource={fallbackImage}
        source={imageUri}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.shade} />
      <ZANDText numberOfLines={titleLines} style={[styles.title, textStyle]}>
        {title}
      </ZANDText>
    </Pressable>
  );
}

/** A wide card shows a low part of its picture: what a scene is about lies above its middle, a laid table in it. */
const getWidePosition = (position: ImageTextCardProps['imageContentPosition']) =>
  position === 'bottom' ? 'center' : ({ left: '50%', top: '30%' } as const);

const { color, cornerRadius, global, spacing, typography } = theme;

const styles = StyleSheet.create({
  card: {
    backgroundColor: color.container.brand.primary, // until the picture is there, the name can be read on it
    borderRadius: cornerRadius.md,
    justifyContent: 'flex-end',
    marginHorizontal: spacing.base,
    marginTop: spacing.base,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.85 },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: global.black['30%'] },
  title: {
    ...typography.text.labelSmall,
    color: color.foreground.default.primaryInverted,
    padding: spacing.base,
  },
});
