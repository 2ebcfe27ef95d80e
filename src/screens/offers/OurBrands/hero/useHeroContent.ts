import { staticImages } from '@/components/ZANDImage/staticImages';
import { toPlainText } from '@/content/markup/toPlainText';
import { findText, useLocale } from '@/content/useLocale';

import { useHotelBrands } from '../brands/useHotelBrands';
import { useGetOurBrandsHero } from './useGetOurBrandsHero';

/** What editors have written for the group, else the app's own texts, else the group's. */
export function useHeroContent(tab: string) {
  const { t } = useLocale();
  const { getHeroItemForTab, isLoading } = useGetOurBrandsHero();
  const brands = useHotelBrands();
  // Texts that give way to others a moment later are only a flicker.
  if (isLoading && brands.isLoading) return { title: '', description: '' };

  const item = getHeroItemForTab(tab);
  const group = brands.getGroupForTab(tab);
  const getOwnText = (field: string) => findText(t, `ourBrands.hero.${tab}.${field}`);
  return {
    title: toPlainText(item?.title || getOwnText('title') || group?.label || ''),
    description: toPlainText(item?.description || getOwnText('description') || group?.description || ''),
    picture: item?.backgroundImageUrl || group?.image?.src || staticImages.secondaryHero,
  };
}
