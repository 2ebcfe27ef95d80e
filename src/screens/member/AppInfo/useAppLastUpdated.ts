import { useEffect, useState } from 'react';

import { formatDate } from '@/content/dates/writeDates';
import { getLastUpdateTime } from '@/platform/appInfo/appInfo';

/** The day on which the app was installed or updated last, always as "May 4, 2026"; null where nobody knows it. */
export function useAppLastUpdated(): string | null {
  const [lastUpdated, setLastUpdated] = useState<string | null>(null);
  useEffect(() => {
    let isWanted = true;
    const show = (time: Date) => {
      if (isWanted && time.getTime() > 0) setLastUpdated(formatDate(time, 'MMMM d, yyyy', 'en-us'));
    };
    getLastUpdateTime().then(show, () => undefined);
    return () => {
      isWanted = false;
    };
  }, []);
  return lastUpdated;
}
