/*
 * Gathers what the results header shows and does. The current search is turned once into dates and
 * party texts, which then serve the visible description, the screen reader label and the shared
 * message alike. Sharing adds a link built from the same search and the looked-up position.
 */
import { createIconClickEvent, IconClickType } from '@/analytics/events/clickEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { resetRootNavigator } from '@/navigation/resets';
import { Screens } from '@/navigation/screens';
import { useGetGoogleLocation } from '@/booking/criteria/useGetGoogleLocation';
import { useSearchCriteria } from '@/booking/criteria/useSearchCriteria';
import { useSelectBookWithPoints } from '@/booking/rates/useSelectBookWithPoints';
import { useToast } from '@/components/toast/useToast';
import { useLocale } from '@/content/useLocale';
import { share } from '@/platform/share/share';
import { describeParty } from '@/screens/search/shared/party/partyMixLabel';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig, selectLanguage } from '@/store/slices/appSlice';

import { buildSearchLink, formatDateRange } from './searchTexts';

/** The search in words, the way back to its form, and its link for others. */
export function useSearchResultsHeader() {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const { showSuccessToast } = useToast();
  const search = useSearchCriteria();
  const language = useAppSelector(selectLanguage);
  const { endpoint } = useAppSelector(selectEnvironmentConfig);
  const { description } = search.destination;
  // The position may still be undefined when the guest shares; the link then goes out without lat
  // and lng.
  const { data: position } = useGetGoogleLocation(language, description, search.destination);
  const dates = formatDateRange(search, language);
  const party = describeParty(search, t);

  // The click is reported before the share begins, so it counts even when sharing fails.
  const handleSharePress = async () => {
    dispatchEvent(createIconClickEvent({ type: IconClickType.Share, property: null }));
    const message = t('book.searchResults.shareMessage', { location: description, dates, party });
    const url = buildSearchLink(endpoint, search, position);
    try {
      // The address follows the message on a line of its own.
      const outcome = await share({ message: `${message}\n`, url, title: t('book.searchResults.shareTitle') });
      // Only a copied link gets a toast; other outcomes pass without a message.
      if (outcome === 'copied') showSuccessToast(t('common.copied'));
    } catch (error) {
      // The error stops here, since the header doesn't await the promise and a rejection would go
      // unhandled.
      console.error('Error sharing:', error);
    }
  };
  return {
    description,
    dates,
    party,
    backButtonAccessibilityLabel: `${t('book.searchResults.backButton')}. ${t('book.searchResults.searchCriteria')}: ${description}. ${dates}. ${party}`,
    // The new state holds a single route, the tabs opened at Book, so the results don't stay
    // beneath it.
    handleBackPress: () =>
      resetRootNavigator({ index: 0, routes: [{ name: Screens.Tabs, params: { screen: Screens.Book } }] }),
    handleSharePress,
    bookWithPoints: search.bookWithPoints,
    handleSelectBookWithPoints: useSelectBookWithPoints(),
  };
}
