import { handleForegroundNotification } from '@/deeplinks/notifications/handleForegroundNotification';
import { routeNotificationTap } from '@/deeplinks/notifications/routeNotificationTap';
import { useAppDispatch } from '@/store/hooks';
import type { NotificationPayload } from '@/store/slices/notificationSlice';

/** As the experience platform's journeys send them. */
export const DEBUG_AJO_NOTIFICATION: NotificationPayload = {
  messageId: 'debug-ajo-001',
  title: 'AJO Test Notification',
  body: 'This is a simulated AJO push',
  data: { _xdm: '{}', campaignId: 'debug-campaign' },
};

/** As the push-marketing service sends them. */
export const DEBUG_SFMC_NOTIFICATION: NotificationPayload = {
  messageId: 'debug-sfmc-001',
  title: 'SFMC Test Notification',
  body: 'This is a simulated SFMC push',
  data: { sfmcCampaignId: 'debug-sfmc' },
};

/** Hands pushes that nobody has sent to the app, on the road that real ones take. */
export function useSimulatedPushes() {
  const dispatch = useAppDispatch();
  return {
    receive: (push: NotificationPayload) => handleForegroundNotification(push, dispatch),
    tap: (push: NotificationPayload, isJourneyTold: boolean) =>
      void routeNotificationTap(push, dispatch, isJourneyTold),
  };
}
