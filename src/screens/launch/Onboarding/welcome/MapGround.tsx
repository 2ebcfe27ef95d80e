/*
 * Draws the ground of the map in two layers of equal size: coloured shapes in an SVG, and the map
 * icon over them. The shapes are given in units of the 231 × 195 view box and scale with the size
 * that is passed.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';

/**
 * Other proportions than 231 to 195 would leave empty margins around the shapes, because an SVG
 * keeps those of its view box by default.
 */
interface MapGroundProps {
  width: number;
  height: number;
}

const { color } = theme;
const BLOCKS = 'M129 25L207 13 201 60 122 70ZM116 110L197 101 192 141 110 147ZM35 149L110 147 104 183 28 187Z';

/** Streets, and what lies between them: blocks, a park and a river. */
export const MapGround = (size: MapGroundProps) => (
  <View>
    <Svg {...size} viewBox="0 0 231 195">
      <Rect fill={color.background.default.subtle} height={195} rx={24} width={231} />
      <Path d={BLOCKS} fill={color.border.default.subtle} opacity={0.35} />
      <Path d="M48 80L122 70 116 110 40 118Z" fill={color.foreground.system.positive} opacity={0.14} />
      <Path
        d="M0 62C40 56 34 24 78 30S150 96 176 84 200 118 231 112"
        fill="none"
        stroke={color.container.brand.inverted}
        strokeOpacity={0.5}
        strokeWidth={13}
      />
    </Svg>
    <View style={StyleSheet.absoluteFill}>
      <ZANDIcons {...size} icon="map" stroke={color.background.default.lightest} />
    </View>
  </View>
);
