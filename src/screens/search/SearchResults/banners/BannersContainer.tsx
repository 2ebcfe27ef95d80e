import { useSearchResultsBanners } from './useSearchResultsBanners';
import { ZRCorviaBannerAuth } from './ZRCorviaBannerAuth';

export function BannersContainer() {
  const { authBanner } = useSearchResultsBanners();
  return authBanner?.ctaUrl ? <ZRCorviaBannerAuth content={authBanner} /> : null;
}
