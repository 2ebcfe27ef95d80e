/*
 * Renders the line at a fixed position and reads shift and width from its flattened style. The
 * shift follows position and the width follows state.index, so a case may have them point to
 * different tabs.
 */
import { Animated, StyleSheet } from 'react-native';
import { renderAsync } from '@testing-library/react-native';

import { ZANDTabsIndicator } from './ZANDTabsIndicator';

const widths = [80, 100, 90];

// With a gap of 16 the tabs start at 0, 80 + 16 = 96 and 96 + 100 + 16 = 212. Position 1.5 lies
// halfway between the last two, (96 + 212) / 2 = 154, and position 4 is held at 212.
test.each([
  ['between two tabs', { position: 1.5 }, 154, 100],
  ['from right to left', { position: 1.5, direction: 'rtl' }, -154, 100],
  ['beyond the last tab', { position: 4 }, 212, 100],
  ['a single tab', { position: 1.5, count: 1 }, 0, 80],
])(
  '%s',
  async (
    _case,
    { position, direction, count = 3 }: { position: number; direction?: string; count?: number },
    shift,
    width,
  ) => {
    const { toJSON } = await renderAsync(
      <ZANDTabsIndicator
        direction={direction}
        gap={16}
        getTabWidth={(index) => widths[index] ?? 0}
        position={new Animated.Value(position)}
        state={{ index: count === 1 ? 0 : 1, routes: widths.slice(0, count) }}
      />,
    );
    const tree = toJSON();
    const style: unknown = tree && !Array.isArray(tree) ? StyleSheet.flatten(tree.props.style) : undefined;
    expect(style).toMatchObject({ transform: [{ translateX: shift }], width });
  },
);
