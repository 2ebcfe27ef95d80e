import { useQuery } from '@tanstack/react-query';

import { zrCorviaSubscriptionAmountQuery } from '../contentQueries';

/** The yearly price of the paid subscription. It is loaded when the app starts; this only reads it. */
export const useGetZrCorviaSubscriptionAmount = (): number | null =>
  useQuery({ ...zrCorviaSubscriptionAmountQuery, enabled: false }).data ?? null;
