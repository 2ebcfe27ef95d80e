import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Svg from 'react-native-svg';

import type { IconProps } from './types';

interface IconRecord {
  viewBox: string;
  /** The box when the caller gives none; a single number is a square whose height follows a given width. */
  size: number | readonly [width: number, height: number];
  /** The box is always this one, whatever the caller asks for. */
  isFixed?: boolean;
  /** Style, test identifier and the like reach the drawing. */
  takesRest?: boolean;
  /** An empty colour and a size or line width of 0 count as not given. */
  ignoresEmpty?: boolean;
  draw: (given: IconProps) => ReactNode;
}

const measures = new Set(['width', 'height', 'stroke', 'fill', 'color', 'strokeWidth']);

function getGiven(props: IconProps, ignoresEmpty = false): IconProps {
  const given = Object.entries(props).filter(
    ([name, value]) => value != null && !(ignoresEmpty && measures.has(name) && !value),
  );
  return Object.fromEntries(given);
}

function getBox({ size, isFixed }: IconRecord, { width, height }: IconProps) {
  const [defaultWidth, defaultHeight] = typeof size === 'number' ? [size, width ?? size] : size;
  return isFixed
    ? { width: defaultWidth, height: defaultHeight }
    : { width: width ?? defaultWidth, height: height ?? defaultHeight };
}

/** What goes to the root: all but the names that no drawing library knows. */
export function getRest({ variant: _variant, disabled: _disabled, direction: _direction, style, ...rest }: IconProps) {
  return style ? { ...rest, style: [StyleSheet.flatten(style)] } : rest;
}

/** Makes the component of one drawing: its box, its colours' defaults, and what it lets through to the root. */
export function createIcon(record: IconRecord) {
  return function Icon(props: IconProps) {
    const given = getGiven(props, record.ignoresEmpty);
    return (
      <Svg viewBox={record.viewBox} fill="none" {...(record.takesRest && getRest(given))} {...getBox(record, given)}>
        {record.draw(given)}
      </Svg>
    );
  };
}
