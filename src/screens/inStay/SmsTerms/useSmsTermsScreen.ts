/*
 * Joins the legal copy, the stored consent, analytics and navigation for the SMS terms screen. A
 * press runs through the guard of useSafePressHandler into agree, which reports the click, stores
 * the consent and goes back, in that order.
 */
import {
  createInStayButtonClickEvent,
  inStayAnalyticsHeaders,
  inStayAnalyticsUrls,
} from '@/analytics/events/inStayEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useGoBack } from '@/components/GlobalHeader/useGoBack';
import { useSafePressHandler } from '@/components/ZANDButton/useSafePressHandler';
import { useGetLegalCopy } from '@/content/legal/useGetLegalCopy';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { setAgreedToTermsFor } from './agreedToTerms';

export function useSmsTermsScreen() {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const { isDisabled, handleSafePress, toggleAndDispatch } = useSafePressHandler();
  const { data, isLoading } = useGetLegalCopy({ tag: 'in-stay', language: useAppSelector(selectLanguage) });
  const goBack = useGoBack();

  const agree = async () => {
    dispatchEvent(
      createInStayButtonClickEvent({
        headerText: inStayAnalyticsHeaders.smsTerms,
        buttonText: t('stays.inStays.smsTerms.acceptCta'),
        buttonUrl: inStayAnalyticsUrls.smsTermsAccept,
      }),
    );
    // Awaited so that the consent is in the store before the screen below comes back into view.
    // This call catches its own storage errors, so goBack is reached even when saving fails.
    await setAgreedToTermsFor(true);
    goBack();
  };

  // The first entry of the legal copy is the one shown. The optional steps give undefined while
  // there is no entry or no description.
  return {
    terms: data[0]?.description?.html,
    isLoading,
    isAccepting: isDisabled,
    // The button is disabled only after the next drawing, so the guard must stop a second press that comes before.
    accept: () => void handleSafePress(() => toggleAndDispatch(agree)),
  };
}
