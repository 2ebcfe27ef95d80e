import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';

interface BrandIconProps {
  uri?: string | null;
  size?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessible?: boolean;
  accessibilityElementsHidden?: boolean;
  onLoad?: () => void;
  onImageError?: () => void;
}

export const DEFAULT_BRAND_ICON_SIZE = 32;

/** The logo of a hotel brand, a bitmap or a vector graphic; nothing without an address. */
export function BrandIcon({
  uri,
  size = DEFAULT_BRAND_ICON_SIZE,
  style,
  onLoad,
  onImageError,
  ...rest
}: BrandIconProps) {
  if (!uri) return null;
  return (
    <View {...rest} style={[theme.shadows.cardSubtle, { width: size, height: size }, style]}>
      <ZANDImage
        contentFit="contain"
        onImageError={onImageError}
        onLoad={onLoad}
        source={uri}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}
