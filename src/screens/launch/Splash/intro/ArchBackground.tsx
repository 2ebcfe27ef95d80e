import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { theme } from '@/components/theme/theme';

const HEIGHT = 450;
const SIDES = 315;
const PEAK = 250;
/** Ground below the edge, for when the hill rises. */
const DEPTH = 60;

/** A wide hill along the lower edge. */
export function ArchBackground() {
  const { width } = useWindowDimensions();
  const hill = `M0 ${SIDES}Q${width / 2} ${PEAK} ${width} ${SIDES}V${HEIGHT + DEPTH}H0Z`;
  return (
    <View style={styles.drawing}>
      <Svg height={HEIGHT + DEPTH} width={width}>
        <Path d={hill} fill={theme.color.background.default.subtle} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ drawing: { bottom: -DEPTH, left: 0, position: 'absolute' } });
