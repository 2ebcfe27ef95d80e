import { Card } from '@/components/Card/Card';
import { theme } from '@/components/theme/theme';
import { ZANDSkeleton } from '@/components/ZANDSkeleton/ZANDSkeleton';

/** As high as the card that follows. */
export const HotelInfoLoader = () => (
  <Card containerStyle={{ paddingTop: theme.spacing.xl }}>
    <ZANDSkeleton height={18} width={180} />
    <ZANDSkeleton height={28} width="85%" />
    <ZANDSkeleton height={44} width={160} />
  </Card>
);
