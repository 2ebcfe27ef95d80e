/*
 * Lays out brands as tiles of one width. A press reports the click first and then opens the
 * brand's detail screen, with the brand itself as the parameter.
 */
import { useNavigation } from '@react-navigation/native';

import { useAnalytics } from '@/analytics/useAnalytics';
import type { HotelBrand } from '@/navigation/offerParams';
import { Screens } from '@/navigation/screens';

import { createOurBrandsBrandTileCardClickEvent, getBrandDetailCardUrl } from '../../shared/ourBrandsEvents';
import { PictureGrid, useTileWidth } from '../../shared/PictureGrid';
import { BrandTile } from './BrandTile';

interface BrandGridProps {
  brands: readonly HotelBrand[];
  /** What the reports call the tab. */
  componentDescription: string;
  /**
   * Without it the tiles have no test id.
   */
  getTileId?: (brandCode: string) => string;
}

export function BrandGrid({ brands, componentDescription, getTileId }: BrandGridProps) {
  const navigation = useNavigation();
  const { dispatchEvent } = useAnalytics();
  const width = useTileWidth();
  const open = (brand: HotelBrand) => {
    // The address serves the report alone; the navigation below goes by screen name.
    const cardUrl = getBrandDetailCardUrl(brand.brandCode);
    dispatchEvent(createOurBrandsBrandTileCardClickEvent({ cardText: brand.title, cardUrl, componentDescription }));
    // Comes after the report, so the click is sent off before the screen changes.
    navigation.navigate(Screens.BrandDetail, { brand });
  };
  return (
    <PictureGrid>
      {brands.map((brand) => (
        <BrandTile
          brand={brand}
          key={brand.brandCode}
          onPress={() => open(brand)}
          testID={getTileId?.(brand.brandCode)}
          width={width}
        />
      ))}
    </PictureGrid>
  );
}
