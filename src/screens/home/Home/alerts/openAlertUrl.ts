import { subscribeToUrls } from '@/platform/links/links';

/**
 * Follows a link of an alert, which has then done its work. One whose link doesn't open stays. The opened page may lead
 * back into the app before its opening counts as finished: the guest has seen it by then.
 */
export async function openAlertUrl(
  url: string,
  onDismiss: () => void,
  openLink: (url: string) => Promise<boolean>,
): Promise<void> {
  let isDismissed = false;
  const dismiss = () => {
    if (!isDismissed) onDismiss();
    isDismissed = true;
  };
  const unsubscribe = subscribeToUrls(dismiss);
  const hasOpened = await openLink(url);
  unsubscribe();
  if (hasOpened) dismiss();
}
