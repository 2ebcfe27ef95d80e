import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ReactElement, Suspense } from 'react';

import { GlobalHeader } from '@/components/GlobalHeader/GlobalHeader';
import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary';
import { ContentProvider } from '@/content/ContentProvider';
import { FreezeWhenCovered } from '@/platform/freeze/FreezeWhenCovered';

import { LoadBoundary } from './errors/LoadBoundary';

interface ScreenLayoutProps {
  children: ReactElement;
  options?: { headerShown?: boolean };
}

/** Stands around every screen: shows the spinner while the screen's code loads, and keeps its failures to itself. */
export const renderScreenLayout = ({ children, options }: ScreenLayoutProps) => (
  <FreezeWhenCovered>
    <ContentProvider>
      <ErrorBoundary hasBackLink={options?.headerShown === false}>
        <LoadBoundary>
          <Suspense fallback={<FullscreenLoadingSpinner />}>{children}</Suspense>
        </LoadBoundary>
      </ErrorBoundary>
    </ContentProvider>
  </FreezeWhenCovered>
);

/** What all stacks have in common: the global header, and screens that rest while others cover them. */
export const stackOptions: NativeStackNavigationOptions = {
  freezeOnBlur: true,
  // Since iOS 26 a swipe that begins anywhere goes back, also one that should turn photos. This leaves the one from the
  // edge, which `fullScreenGestureEnabled: false` would end too.
  gestureResponseDistance: { end: 50 },
  header: ({ back, options }) => <GlobalHeader back={back} options={options} />,
};
