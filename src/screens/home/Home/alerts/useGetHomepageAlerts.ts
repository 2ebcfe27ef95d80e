import { queryOptions, useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { useClockText } from '@/booking/dates/useCalendarDay';
import type { HomepageAlert } from '@/content/alerts/transformAlerts';
import { contentService } from '@/content/contentService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { remindMeLater, removeRemindMeLater, selectRemindMeLaterIds } from '@/store/slices/alertsSlice';
import { selectApiClientsReady, selectLanguage } from '@/store/slices/appSlice';

import { dismissAlert, useDismissedAlertIds } from './dismissedAlerts';
import { findCurrentAlert } from './findCurrentAlert';

export const getHomepageAlertsQuery = (language: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_HOMEPAGE_ALERTS, language],
    queryFn: () => contentService.getHomepageAlerts(language),
    staleTime: 5 * 60_000,
    gcTime: Infinity,
    retry: false,
  });

const noAlerts: HomepageAlert[] = [];

/** What the company has to tell everybody now. It stays while it is asked for anew. */
export function useGetHomepageAlerts() {
  const dispatch = useAppDispatch();
  const query = getHomepageAlertsQuery(useAppSelector(selectLanguage));
  const { data } = useQuery({ ...query, enabled: useAppSelector(selectApiClientsReady) });
  const alerts = data?.alerts ?? noAlerts;
  const storedIds = useDismissedAlertIds();
  const [closedIds, setClosedIds] = useState<readonly string[]>([]); // also those that couldn't be stored
  const putOffIds = useAppSelector(selectRemindMeLaterIds);
  const hidden = { dismissedIds: [...storedIds, ...closedIds], putOffIds };
  const currentId = useClockText(() => findCurrentAlert(alerts, hidden)?.id ?? '');

  return {
    currentAlert: alerts.find(({ id }) => id === currentId),
    onRemindMeLater: (id: string) => void dispatch(remindMeLater(id)),
    /** For good. The alert is named, because another one may be current by the time that a link of it has opened. */
    onDismiss: (id: string) => {
      setClosedIds((ids) => [...ids, id]);
      dismissAlert(id);
      dispatch(removeRemindMeLater(id));
    },
  };
}
