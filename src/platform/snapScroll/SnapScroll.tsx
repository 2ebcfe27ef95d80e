import { ScrollView } from 'react-native';

import type { SnapScrollProps } from './types';

/** A row that comes to rest with the start of one of its children at its own. */
export const SnapScroll = ({ interval, isScrollEnabled, onRest, ...props }: SnapScrollProps) => (
  <ScrollView
    {...props}
    decelerationRate="fast"
    horizontal
    onMomentumScrollEnd={({ nativeEvent }) => onRest?.(nativeEvent.contentOffset.x)}
    role="list"
    scrollEnabled={isScrollEnabled}
    showsHorizontalScrollIndicator={false}
    snapToAlignment="start"
    snapToInterval={interval}
  />
);
