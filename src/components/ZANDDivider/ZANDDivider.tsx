import { View, type StyleProp, type ViewStyle } from 'react-native';

import { theme } from '@/components/theme/theme';

export const ZANDDividerIds = { divider: 'divider' } as const;

interface ZANDDividerProps {
  /** 0 leaves a plain gap of the margins. */
  height?: number;
  color?: string;
  marginHorizontal?: number;
  marginVertical?: number;
  style?: StyleProp<ViewStyle>;
}

export function ZANDDivider({
  height = 1,
  color = theme.color.border.default.subtle,
  marginHorizontal = 0,
  marginVertical = 0,
  style,
}: ZANDDividerProps) {
  // Stretched rather than as wide as its parent: with margins it would stick out.
  const line = { alignSelf: 'stretch', backgroundColor: color, height, marginHorizontal, marginVertical } as const;
  return <View style={[line, style]} testID={ZANDDividerIds.divider} />;
}
