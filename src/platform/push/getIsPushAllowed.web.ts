export const getIsPushAllowed = async (): Promise<boolean> =>
  'Notification' in window && Notification.permission === 'granted';
