import { useNavigation } from '@react-navigation/native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';

import {
  ABOUT_ZR_LINK_HEADER_EARN_1000_QUALIFIED_STAY,
  createAboutZrButtonClickDataEvent,
  createAboutZrLinkClickDataEvent,
} from '../exploreZandoroRewardsEvents';
import type { Topic } from './topics';

/** Reports a card in the app's own words, whatever editors have written on it, and follows its link. */
export function useOpenCard({ texts, cards, hasNoWords }: Topic) {
  const { t } = useLocale();
  const { navigate } = useNavigation();
  const { dispatchEvent } = useAnalytics();
  const { openLink } = useOpenExternalLink();

  return (id: string, url: string) => {
    const title = t(`${texts}.cards.${id}.title`);
    const label = t(`${texts}.cards.${id}.linkLabel`);
    if (id === 'freeNights') {
      // The link is only reported: nights are booked in the app.
      dispatchEvent(createAboutZrButtonClickDataEvent({ headerText: title, buttonText: label, buttonUrl: url }));
      navigate(Screens.Tabs, { screen: Screens.Book }, { pop: true });
      return;
    }
    const isKnown = cards.some((card) => card.id === id);
    if (isKnown && !hasNoWords) {
      const headerText = id === 'hotel' ? ABOUT_ZR_LINK_HEADER_EARN_1000_QUALIFIED_STAY : title;
      dispatchEvent(createAboutZrLinkClickDataEvent({ headerText, linkText: label, linkUrl: url }));
    }
    void openLink(url);
  };
}
