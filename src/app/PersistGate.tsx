import { type ReactNode, useEffect, useState } from 'react';

import type { Persistor } from '@/store/persistState';

interface PersistGateProps {
  children: ReactNode;
  /** What else must be done before the children show. */
  onBeforeLift: () => Promise<void>;
  persistor: Persistor;
}

/** Shows nothing until the kept state is back. */
export function PersistGate({ children, onBeforeLift, persistor }: PersistGateProps) {
  const [isLifted, setIsLifted] = useState(false);
  useEffect(() => {
    void persistor.restored.then(onBeforeLift).finally(() => setIsLifted(true));
  }, [onBeforeLift, persistor]);
  return isLifted && children;
}
