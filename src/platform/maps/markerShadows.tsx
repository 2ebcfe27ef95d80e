import { useState, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, FeGaussianBlur, Filter, RadialGradient, Rect, Stop } from 'react-native-svg';

/** The picture that phones take of a marker leaves out the shadows of its views: these are drawn. */

const LARGER = 1.3;

/** Its types for browsers forget what it is for. */
const Definitions = Defs as ComponentType<{ children?: ReactNode }>;

const circleStops = [
  { offset: '0%', opacity: 0.35 },
  { offset: '50%', opacity: 0.21 },
  { offset: '80%', opacity: 0.07 },
  { offset: '100%', opacity: 0 },
];

export function FakeShadowCircle({ size }: { size: number }) {
  if (size <= 0) return null;
  return (
    <View style={styles.shadow}>
      <Svg height={size} width={size}>
        <Definitions>
          <RadialGradient cx="50%" cy="50%" id="circleShadow" r="50%">
            {circleStops.map(({ offset, opacity }) => (
              <Stop key={offset} offset={offset} stopColor="#000000" stopOpacity={opacity} />
            ))}
          </RadialGradient>
        </Definitions>
        <Circle cx={size / 2} cy={size / 2} fill="url(#circleShadow)" r={size / 2} />
      </Svg>
    </View>
  );
}

const pillLayers = [0.8, 0.85, 0.7, 0.55];

export function FakeShadowPill({ width, height }: { width: number; height: number }) {
  if (width <= 0 || height <= 0) return null;
  return (
    <View style={styles.shadow}>
      <Svg height={height} width={width}>
        <Definitions>
          <Filter height="200%" id="pillShadow" width="200%" x="-50%" y="-50%">
            <FeGaussianBlur stdDeviation={6} />
          </Filter>
        </Definitions>
        {pillLayers.map((share) => (
          <Rect
            fill="#000000"
            fillOpacity={0.07}
            filter="url(#pillShadow)"
            height={height * share}
            key={share}
            rx={(height * share) / 2}
            ry={(height * share) / 2}
            width={width * share}
            x={(width * (1 - share)) / 2}
            y={(height * (1 - share)) / 2}
          />
        ))}
      </Svg>
    </View>
  );
}

/** Lays the shadow behind a pill as soon as its size is known. */
export function ShadedPill({ children }: { children: ReactNode }) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  return (
    <View style={styles.centred}>
      <FakeShadowPill height={height * LARGER} width={width * LARGER} />
      <View onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  shadow: { position: 'absolute' },
});
