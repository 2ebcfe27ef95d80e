/*
 * Joins two path pieces, or uses the first alone.
 */
import { createIcon } from '../createIcon';
import { ink } from '../ink';
import { Lines } from '../Lines';

/**
 * Both pieces open with an absolute move, so they can be joined without a separator.
 */
const SIGN = 'M7 12h10';
const CIRCLE = 'M0.8 12a11.2 11.2 0 1 0 22.4 0a11.2 11.2 0 1 0 -22.4 0Z';

/** A minus in a circle, or the minus alone. */
export const SubtractIcon = createIcon({
  viewBox: '0 0 24 24',
  size: [24, 24],
  takesRest: true,
  // No width is passed, so the one in Lines applies.
  draw: ({ variant, disabled, stroke = disabled ? ink.disabled : ink.brand }) => (
    <Lines d={variant === 'bare' ? SIGN : SIGN + CIRCLE} stroke={stroke} />
  ),
});
