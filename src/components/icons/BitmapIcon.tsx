import type { ImageStyle, StyleProp } from 'react-native';

import { ZANDImage } from '@/components/ZANDImage/ZANDImage';

export interface BitmapIconProps {
  width?: number;
  height?: number;
  style?: StyleProp<ImageStyle>;
}

/** A built-in picture in a box that no style changes. */
export function BitmapIcon({ source, size, width, height, style }: BitmapIconProps & { source: number; size: number }) {
  const box = {
    width: typeof width === 'number' ? width : size,
    height: typeof height === 'number' ? height : size,
  };
  return <ZANDImage contentFit="contain" source={source} style={[style, box]} />;
}
