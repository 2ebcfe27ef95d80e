import { View } from 'react-native';

import { LoadingSpinner } from '@/components/LoadingSpinner/LoadingSpinner';

import { BookScreenTabsIds } from './BookScreenTabsIds';
import { overlayStyle } from './overlayStyle';

export const TravelBundleWidgetLoadingState = () => (
  <View style={overlayStyle} testID={BookScreenTabsIds.loading}>
    <LoadingSpinner variant="light" />
  </View>
);
