import { type ReactElement, Suspense } from 'react';

import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';

/** Stands around every screen: shows the spinner while the screen's code loads. */
export const renderScreenLayout = ({ children }: { children: ReactElement }) => (
  <Suspense fallback={<FullscreenLoadingSpinner />}>{children}</Suspense>
);
