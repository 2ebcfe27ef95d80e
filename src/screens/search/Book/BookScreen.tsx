import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BookIds } from '@/booking/criteria/BookIds';
import { FocusAwareStatusBar } from '@/components/FocusAwareStatusBar/FocusAwareStatusBar';
import { theme } from '@/components/theme/theme';
import { isFlavor } from '@/services/environments/flavor';

import { TravelBundleWidget } from './bundles/TravelBundleWidget';
import { type BookCategory, useTravelBundleAnalytics } from './bundles/useTravelBundleAnalytics';
import { CategoriesTopBar } from './components/CategoriesTopBar';

/** Hotels and other kinds of trip, side by side. */
export function BookScreen() {
  const { top } = useSafeAreaInsets();
  const [category, setCategory] = useState<BookCategory>('hotels');
  const { onTabChange, onSearchSubmit } = useTravelBundleAnalytics();

  const changeCategory = (next: BookCategory) => {
    if (next === category) return; // the bar also tells of categories that come and go
    setCategory(next);
    onTabChange(next);
  };

  return (
    <View style={[styles.screen, { paddingTop: top }]} testID={BookIds.bookScreen}>
      <FocusAwareStatusBar style="dark" />
      <View style={styles.content}>
        <CategoriesTopBar onTabChange={changeCategory} />
        {!isFlavor('mock') && (
          <TravelBundleWidget
            activeTab={category === 'hotels' ? 'hotel_flights' : category}
            isHidden={category === 'hotels'}
            onSearchSubmit={onSearchSubmit}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.color.background.default.lightest, flex: 1 },
  content: { flex: 1 },
});
