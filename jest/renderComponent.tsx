import { renderAsync } from '@testing-library/react-native';
import { QueryClientProvider } from '@tanstack/react-query';
import type { ReactElement, ReactNode } from 'react';
import { Provider } from 'react-redux';

import { ContentProvider } from '@/content/ContentProvider';
import { queryClient } from '@/store/queryClient';
import { store } from '@/store/store';

import './watchMarks';

export function Providers({ children }: { children: ReactNode }) {
  return (
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <ContentProvider>{children}</ContentProvider>
      </QueryClientProvider>
    </Provider>
  );
}

// What the cache keeps, it keeps by timers that would hold up the end of the tests.
afterEach(() => queryClient.clear());

/** Renders a component with the app's real store and query cache around it. */
export const renderComponent = (element: ReactElement) => renderAsync(element, { wrapper: Providers });
