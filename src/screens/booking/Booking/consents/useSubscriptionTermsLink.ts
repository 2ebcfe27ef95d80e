import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { useLocale } from '@/content/useLocale';
import { useCorviaAnalytics } from '@/screens/booking/shared/useCorviaAnalytics';

/** Opens the subscription's terms, and reports it. */
export function useSubscriptionTermsLink(labelKey: string, urlKey: string) {
  const { t } = useLocale();
  const { openLink } = useOpenExternalLink();
  const { dispatchTermsLinkClick } = useCorviaAnalytics();
  const [label, url] = [t(labelKey), t(urlKey)];
  return {
    label,
    onPress: () => {
      dispatchTermsLinkClick(label, url);
      void openLink(url);
    },
  };
}
