/*
 * Shows the heading of a brand's hotels with a spinner under it, and then the cards once
 * everything has been loaded. It takes both the hotels and the loading state from
 * `useFeaturedHotels`, which needs the brand's code for references that name no brand.
 */
import { StyleSheet, View } from 'react-native';

import { LoadingSpinner } from '@/components/LoadingSpinner/LoadingSpinner';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { BrandDetailIds } from '../BrandDetailIds';
import { FeaturedHotelCard } from './FeaturedHotelCard';
import { useFeaturedHotels } from './useFeaturedHotels';

interface FeaturedHotelsSectionProps {
  featuredHotelIds: readonly string[];
  brandCode: string;
}

/** Nothing for a brand without hotels to show. */
export function FeaturedHotelsSection({ featuredHotelIds, brandCode }: FeaturedHotelsSectionProps) {
  const { t } = useLocale();
  const { properties, isLoading } = useFeaturedHotels(featuredHotelIds, brandCode);
  // The empty list is tested on its own because the hook also reports loading while the badges are
  // on their way; without that test a brand with no hotels would briefly show a heading and a
  // spinner. The second half removes the section when no hotel's record came.
  if (featuredHotelIds.length === 0 || (!isLoading && properties.length === 0)) return null;
  return (
    <View style={{ gap: spacing.base }}>
      <ZANDText accessibilityRole="header" style={styles.title}>
        {t('ourBrands.brandDetail.featuredHotels')}
      </ZANDText>
      {isLoading ? (
        <View style={styles.loading} testID={BrandDetailIds.featuredHotelsLoading}>
          <LoadingSpinner variant="light" />
        </View>
      ) : (
        properties.map((hotel, index) => <FeaturedHotelCard hotel={hotel} key={index} />)
      )}
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  title: {
    ...typography.text.heading,
    color: color.foreground.default.primary,
    textAlign: 'center',
  },
  loading: { alignItems: 'center' },
});
