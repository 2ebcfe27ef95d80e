import { ScrollView, type ScrollViewProps } from 'react-native';

import { containerStyle } from './containerStyle';
import type { ContainerProps } from './ViewContainer';

export type ScrollViewContainerProps = ContainerProps & Pick<ScrollViewProps, 'onScroll'>;

/** The style goes to the content, so that the last item can be scrolled clear of the screen's edge. */
export const ScrollViewContainer = ({ children, style, testID, onScroll }: ScrollViewContainerProps) => (
  <ScrollView
    bounces={false}
    contentContainerStyle={style}
    onScroll={onScroll}
    overScrollMode="never"
    scrollEventThrottle={16}
    showsVerticalScrollIndicator={false}
    style={containerStyle}
    testID={testID}
  >
    {children}
  </ScrollView>
);
