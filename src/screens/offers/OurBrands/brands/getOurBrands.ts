/*
 * Fetches the brand groups and maps them to what the tabs show: addresses are completed with the
 * environment's host, and each brand gets the label of its category from its own group.
 */
import { getAllBrandDetails } from '@/content/fetchers/properties';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import type { BrandGroupContent, BrandPicture } from '@/content/types';
import type { HotelBrand } from '@/navigation/offerParams';
import { store } from '@/store/store';

/** One tab of the screen. */
export type HotelBrandGroup = Omit<BrandGroupContent, 'brands'> & { brands: HotelBrand[] };

/** The company's brands by group, with whole addresses. Fails when a list or an address is missing. */
export async function getOurBrands(language?: string): Promise<HotelBrandGroup[]> {
  // Read at each call, so a change of environment counts from the next one.
  const { aemEndpoint } = store.getState().app.environmentConfig;
  const toAddress = (path: string): string => resolveAssetUrl(path.trim(), aemEndpoint) ?? '';
  const toPicture = (picture: BrandPicture): BrandPicture => ({
    ...picture,
    src: toAddress(picture.src),
    variations: picture.variations.map((variation) => ({ ...variation, url: toAddress(variation.url) })),
  });

  const { results } = await getAllBrandDetails({ language });
  // A group without a picture gets no image key, an empty logo stays empty, and a brand whose
  // category isn't listed has an undefined label.
  return results.map((group) => ({
    ...group,
    ...(group.image && { image: toPicture(group.image) }),
    brands: group.brands.map((brand) => ({
      ...brand,
      categoryLabel: group.categories?.find(({ categoryId }) => categoryId === brand.categoryId)?.label,
      logo: brand.logo && toAddress(brand.logo),
      images: brand.images.map(toPicture),
    })),
  }));
}
