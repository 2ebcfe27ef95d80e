import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ReactElement, Suspense } from 'react';

import { GlobalHeader } from '@/components/GlobalHeader/GlobalHeader';
import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';

/** Stands around every screen: shows the spinner while the screen's code loads. */
export const renderScreenLayout = ({ children }: { children: ReactElement }) => (
  <Suspense fallback={<FullscreenLoadingSpinner />}>{children}</Suspense>
);

/** What all stacks have in common: the global header, and screens that rest while others cover them. */
export const stackOptions: NativeStackNavigationOptions = {
  freezeOnBlur: true,
  header: ({ back, options }) => <GlobalHeader back={back} options={options} />,
};
