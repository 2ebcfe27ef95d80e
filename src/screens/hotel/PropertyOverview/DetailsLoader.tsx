import { Card } from '@/components/Card/Card';
import { ZANDSkeleton } from '@/components/ZANDSkeleton/ZANDSkeleton';

export const DetailsLoader = () => (
  <>
    {[0, 1, 2].map((card) => (
      <Card key={card}>
        <ZANDSkeleton height={18} width="60%" />
        <ZANDSkeleton height={18} width="90%" />
        <ZANDSkeleton height={18} width="75%" />
      </Card>
    ))}
  </>
);
