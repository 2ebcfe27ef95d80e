/*
 * Draws a single downward chevron and gets the other directions by turning the View around it. The
 * four named icons only preset the direction.
 */
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';

import { getRest } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';
import type { IconProps } from '../types';

/** Sizes may also come as numeric text. */
export interface ChevronProps extends Omit<IconProps, 'width' | 'height'> {
  width?: number | string;
  height?: number | string;
}

const SIZE = 20;
/**
 * Clockwise turns from the path's own downward point: 90 degrees swings it to the left, 270 to the
 * right.
 */
const TURNS = { up: '180deg', down: '0deg', left: '90deg', right: '270deg' };

/** One chevron, turned by its container: a rotation in the caller's style adds to that turn. */
export function ChevronIcon({
  width = SIZE,
  height = SIZE,
  direction = 'down',
  stroke,
  strokeWidth,
  ...rest
}: ChevronProps) {
  // The container needs numbers: '24' becomes 24, while zero or text that isn't a number becomes
  // 20.
  const box = { width: Number(width) || SIZE, height: Number(height) || SIZE };
  // At run time a direction outside the table counts as down.
  const turn = { transform: [{ rotate: (TURNS as Partial<typeof TURNS>)[direction] ?? TURNS.down }] };
  return (
    <View style={[styles.container, box, turn]}>
      <Svg viewBox="0 0 20 20" {...getRest(rest)} fill={rest.fill ?? 'none'} width={width} height={height}>
        <Lines d="M3 6.5l7 7l7-7" stroke={stroke ?? ink.brand} strokeWidth={strokeWidth ?? 2} />
      </Svg>
    </View>
  );
}

/**
 * The props are spread last, so a direction given by the caller wins over the one in the name.
 */
export const ChevronDownIcon = (props: ChevronProps) => <ChevronIcon direction="down" {...props} />;
export const ChevronLeftIcon = (props: ChevronProps) => <ChevronIcon direction="left" {...props} />;
export const ChevronRightIcon = (props: ChevronProps) => <ChevronIcon direction="right" {...props} />;
export const ChevronUpIcon = (props: ChevronProps) => <ChevronIcon direction="up" {...props} />;

const styles = StyleSheet.create({ container: { alignItems: 'center', justifyContent: 'center' } });
