import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { useLocale } from '@/content/useLocale';

import poweredByFoursquare from '../../../../assets/images/powered-by-foursquare.png';

/** Names who knows the places, as its terms ask. */
export function PoweredBy() {
  const { t } = useLocale();
  return (
    <ZANDImage
      accessibilityLabel={t('stays.inStays.areaAttractions.poweredBy')}
      contentFit="contain"
      source={poweredByFoursquare}
      style={{ alignSelf: 'center', height: 11, width: 132 }}
    />
  );
}
