import { type ReactNode, useEffect } from 'react';

import { errorReporting } from '@/platform/errorReporting/errorReporting';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironment } from '@/store/slices/appSlice';

/** Files the errors of the app inside it under the selected environment. */
export function DatadogProvider({ children }: { children: ReactNode }) {
  const environment = useAppSelector(selectEnvironment);
  useEffect(() => errorReporting?.configure(environment), [environment]);
  return children;
}
