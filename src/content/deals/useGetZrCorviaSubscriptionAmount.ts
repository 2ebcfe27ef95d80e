import { useQuery } from '@tanstack/react-query';

import { zrCorviaSubscriptionAmountQuery } from '../contentQueries';

/** The yearly price of the paid subscription. The start loads it; where it is shown it is asked for again if that failed. */
export const useGetZrCorviaSubscriptionAmount = (isShown = true): number | null =>
  useQuery({ ...zrCorviaSubscriptionAmountQuery, enabled: isShown }).data ?? null;
