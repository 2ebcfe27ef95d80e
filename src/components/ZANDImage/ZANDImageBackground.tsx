/*
 * Stacks children on a picture inside one outer box. Both the picture and the children's layer are
 * absolutely positioned, so neither adds to the box's size: that has to come from style or the
 * surrounding layout.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ZANDImage, type ZANDImageProps } from './ZANDImage';

export type ZANDImageBackgroundProps = Omit<ZANDImageProps, 'style'> & {
  /** Of the outer box. */
  style?: StyleProp<ViewStyle>;
  imageStyle?: ZANDImageProps['style'];
  /** Laid over the picture. */
  children?: ReactNode;
};

export function ZANDImageBackground({ style, imageStyle, children, ...props }: ZANDImageBackgroundProps) {
  return (
    <View style={style}>
      <ZANDImage {...props} style={[StyleSheet.absoluteFill, imageStyle]} />
      <View style={[StyleSheet.absoluteFill, styles.content]}>{children}</View>
    </View>
  );
}

/**
 * The layer covers the whole picture, yet box-none lets touches that miss a child fall through it.
 */
const styles = StyleSheet.create({ content: { pointerEvents: 'box-none' } });
