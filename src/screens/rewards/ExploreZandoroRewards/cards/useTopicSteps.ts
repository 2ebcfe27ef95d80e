/*
 * Supplies the two steps of a topic's carousel, reporting a swipe and opening the topic's own
 * screen. Both report in the app's own texts, whatever title editors gave the section.
 */
import { useNavigation } from '@react-navigation/native';

import { type CardDirection, createCardDirectionDataEvent } from '@/analytics/events/clickEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';

import {
  createAboutZrButtonClickDataEvent,
  createAboutZrSubNavigationSelectionDataEvent,
} from '../exploreZandoroRewardsEvents';
import type { Topic } from './topics';

/** Through a row of cards, and on to the topic's own screen. */
export function useTopicSteps({ texts, more, reportName }: Topic) {
  const { t } = useLocale();
  const { navigate } = useNavigation();
  const { dispatchEvent } = useAnalytics();

  const reportSlide = (direction: CardDirection) => {
    // The report name also acts as the switch: a topic without one sends no swipe events.
    if (reportName) dispatchEvent(createCardDirectionDataEvent(direction, reportName));
  };
  const showMore = () => {
    if (!more) return;
    const title = t(`${texts}.title`);
    // The brands are reported as a button click with label and address, the other two screens as a
    // choice in the sub-navigation with the title alone. The brands' address is just for the
    // report, as the step itself stays in the app.
    dispatchEvent(
      more.screen === 'OurBrands'
        ? createAboutZrButtonClickDataEvent({
            headerText: title,
            buttonText: t(`${texts}.${more.text}`),
            buttonUrl: t(`${texts}.keepExploring.url`),
          })
        : createAboutZrSubNavigationSelectionDataEvent(title),
    );
    navigate(Screens[more.screen]);
  };
  return { reportSlide, showMore };
}
