import type { LinkClick } from '@/analytics/events/clickEvents';
import type { AnalyticsEvent } from '@/analytics/types';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useCredentials } from '@/auth/useCredentials';

/** Lets a guest sign in from a page about the programme, and reports where the press was. */
export function useStartSignIn(createSignInClickEvent: (link: LinkClick) => AnalyticsEvent) {
  const { dispatchEvent } = useAnalytics();
  const { isSigningIn, signIn } = useCredentials();
  return (headerText: string, linkText: string) => {
    if (isSigningIn) return;
    void signIn(); // first of all: browsers open its window only right after a press
    dispatchEvent(createSignInClickEvent({ headerText, linkText, linkUrl: null }));
  };
}
