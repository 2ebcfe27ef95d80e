import { Card } from '@/components/Card/Card';
import { PROPERTY_MAP_PREVIEW_HEIGHT } from '@/components/PropertyMapPreview/PropertyMapPreview';
import { theme } from '@/components/theme/theme';
import { ZANDSkeleton } from '@/components/ZANDSkeleton/ZANDSkeleton';

/** As high as what follows: the address, the map, and what the hotel says of itself. */
export const DetailsLoader = () => (
  <>
    <ZANDSkeleton height={64} width="100%" />
    <ZANDSkeleton height={PROPERTY_MAP_PREVIEW_HEIGHT} radius={theme.cornerRadius.md} width="100%" />
    <Card>
      <ZANDSkeleton height={18} width="60%" />
      <ZANDSkeleton height={18} width="90%" />
      <ZANDSkeleton height={18} width="75%" />
    </Card>
  </>
);
