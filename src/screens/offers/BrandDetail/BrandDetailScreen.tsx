/*
 * Shows one brand from the route's params alone: no brand record is loaded here, so whoever
 * navigates to the screen must pass the whole `brand`. Title, label, photos and description go
 * straight to the parts that draw them, while the code and the hotel references go to the hotel
 * section, which does its own loading. A brand without a description gets no block for it, and one
 * without `featuredHotels` hands on an empty list.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAnalytics } from '@/analytics/useAnalytics';
import { FocusAwareStatusBar } from '@/components/FocusAwareStatusBar/FocusAwareStatusBar';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';

import { createBrandDetailPageViewEvent } from '../shared/ourBrandsEvents';
import { BrandDescription } from './BrandDescription';
import { BrandInfoHeader } from './BrandInfoHeader';
import { BrandPhotoGrid } from './BrandPhotoGrid';
import { FeaturedHotelsSection } from './featuredHotels/FeaturedHotelsSection';

/** One of the company's brands: what it looks like, what it is, and some of its hotels. */
export function BrandDetailScreen() {
  const { brand } = useRoute<RouteProp<RouteParams, typeof Screens.BrandDetail>>().params;
  const { title, brandCode } = brand;
  const { bottom } = useSafeAreaInsets();
  const { dispatchEvent } = useAnalytics();
  // Reports the page view after the first render, and again only when the title, the code or
  // `dispatchEvent` itself changes. A render caused by new insets is thus not counted as another
  // view.
  useEffect(() => dispatchEvent(createBrandDetailPageViewEvent(title, brandCode)), [dispatchEvent, title, brandCode]);
  return (
    <ScrollView
      contentContainerStyle={[styles.content, { paddingBottom: bottom + spacing['2xl'] }]}
      showsVerticalScrollIndicator={false}
      style={styles.screen}
    >
      <FocusAwareStatusBar style="dark" />
      <View style={styles.brand}>
        <BrandInfoHeader brandTitle={title} categoryLabel={brand.categoryLabel} />
        <BrandPhotoGrid images={brand.images} />
        {brand.description ? <BrandDescription html={brand.description} /> : null}
      </View>
      <FeaturedHotelsSection brandCode={brandCode} featuredHotelIds={brand.featuredHotels ?? []} />
    </ScrollView>
  );
}

/**
 * Can stand below the component that uses it, because the component's body runs only after the
 * whole module has been evaluated.
 */
const { color, spacing } = theme;

const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.subtle, flex: 1 },
  content: { ...formColumn, gap: spacing['2xl'], paddingHorizontal: spacing.md, paddingTop: spacing.xl },
  brand: { gap: spacing.xl },
});
