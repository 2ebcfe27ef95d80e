/*
 * Lists the selected hotel's restaurants as picture cards. The dining section is loaded by a hook
 * and narrowed to its real restaurants, and pressing a card reports the click and then opens that
 * restaurant's page. Loading, failure and an empty list each have a view of their own in place of
 * the cards.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { createPropertyOverviewCardClickDataEvent } from '@/analytics/events/propertyEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { getCardPicture, getRealDiningElements } from '@/booking/property/content/sections';
import { useSelectedPropertySection } from '@/booking/property/content/useSelectedPropertySection';
import { ImageTextCard } from '@/components/ImageTextCard/ImageTextCard';
import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import { theme } from '@/components/theme/theme';
import { fallbackImageSources } from '@/components/ZANDImage/staticImages';
import type { PropertyContentElement } from '@/content/fetchers/properties';
import { toPlainText } from '@/content/markup/toPlainText';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';

import { CardList } from '../shared/CardList';
import { HotelNotice } from '../shared/HotelNotice';
import { DiningsIds } from './DiningsIds';

/** The hotel's restaurants. */
export function DiningsScreen() {
  const { t } = useLocale();
  const navigation = useNavigation();
  const { dispatchEvent } = useAnalytics();
  const { section, isLoading, hasFailed, retry } = useSelectedPropertySection('dining');
  // The section is undefined until it has loaded, so the elements may be missing here.
  const restaurants = getRealDiningElements(section?.elements);

  // The title is passed in already as plain text, so the event carries what the card shows. It is
  // encoded for the address: "Sky Bar" becomes "Sky%20Bar", and a slash in a name can't split the
  // path.
  const open = (restaurant: PropertyContentElement, title: string) => {
    dispatchEvent(
      createPropertyOverviewCardClickDataEvent({
        cardText: title,
        cardUrl: `app://property_overview/dining/${encodeURIComponent(title)}`,
        componentDescription: 'On-Site Dining Card',
      }),
    );
    // The restaurant itself travels as the parameter, so the next page receives its content
    // directly.
    navigation.navigate(Screens.RestaurantInformation, { restaurant });
  };

  if (isLoading) return <FullscreenLoadingSpinner />;
  // This has to come before the check for an empty list. A failed request can leave no restaurants
  // either, and would otherwise read as a hotel without any.
  if (hasFailed) return <HotelNotice message={t('common.errorMessage')} onRetry={retry} />;
  // Counted after the narrowing, so a section whose elements are all left out shows this notice
  // too. There is no retry, since the request itself went well.
  if (restaurants.length === 0) {
    return <HotelNotice message={t('book.propertyOverview.noDiningOptionsAvailable')} testID={DiningsIds.empty} />;
  }
  return (
    <CardList bottomSpace={theme.spacing.xl} testID={DiningsIds.container}>
      <View testID={DiningsIds.list}>
        {restaurants.map((restaurant, index) => {
          // Titles may hold markup; a missing one becomes an empty string.
          const title = toPlainText(restaurant.title ?? '');
          return (
            <ImageTextCard
              fallbackImage={fallbackImageSources.dining}
              imageContentPosition="bottom"
              imageUri={getCardPicture(restaurant.image)}
              key={index}
              onPress={() => open(restaurant, title)}
              title={title}
            />
          );
        })}
      </View>
    </CardList>
  );
}
