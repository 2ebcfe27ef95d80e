/*
 * Lists the meeting spaces of the selected hotel under an optional intro. The section comes from
 * one hook, and its state decides between a spinner, a failure notice with a retry, a notice that
 * there is nothing to show, and the cards. Pressing a card hands the whole space to the next
 * screen, so nothing is looked up again by id here.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { getCardPicture } from '@/booking/property/content/sections';
import { useSelectedPropertySection } from '@/booking/property/content/useSelectedPropertySection';
import { ImageTextCard } from '@/components/ImageTextCard/ImageTextCard';
import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import { removeEditingCharacters } from '@/components/richText/plainText';
import { theme } from '@/components/theme/theme';
import { fallbackImageSources } from '@/components/ZANDImage/staticImages';
import { toPlainText } from '@/content/markup/toPlainText';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';

import { CardList } from '../shared/CardList';
import { HotelNotice } from '../shared/HotelNotice';
import { MeetingsIds } from './MeetingsIds';
import { MeetingsIntro } from './MeetingsIntro';

/** Rooms for meetings and parties. */
export function MeetingsScreen() {
  const { t } = useLocale();
  const navigation = useNavigation();
  const { section, isLoading, hasFailed, retry } = useSelectedPropertySection('meetings-and-events');
  // An absent section, or one without elements, counts as an empty list, so the length check and
  // the map below need no guard.
  const spaces = section?.elements ?? [];
  const { title, description } = section?.intro ?? {};
  // One of the two texts is enough; the other then reaches the intro as an empty string.
  const hasIntro = Boolean(title || description);

  // The order matters: without a section the list is empty too, so the check for emptiness would
  // announce that there are no options while loading or after a failure.
  if (isLoading) return <FullscreenLoadingSpinner />;
  if (hasFailed) return <HotelNotice message={t('common.errorMessage')} onRetry={retry} />;
  if (!hasIntro && spaces.length === 0) {
    return <HotelNotice message={t('book.propertyOverview.noMeetingsOptionsAvailable')} testID={MeetingsIds.empty} />;
  }
  // Spaces open on the screen that also shows restaurants, which is why a space travels as its
  // restaurant and brings a header title of its own.
  return (
    <CardList bottomSpace={theme.spacing.base} testID={MeetingsIds.container}>
      {hasIntro && (
        <MeetingsIntro description={removeEditingCharacters(description ?? '')} title={toPlainText(title ?? '')} />
      )}
      <View testID={MeetingsIds.list}>
        {spaces.map((space, index) => (
          <View key={index} testID={MeetingsIds.card(index)}>
            <ImageTextCard
              fallbackImage={fallbackImageSources.furnished}
              imageUri={getCardPicture(space.image)}
              onPress={() =>
                navigation.navigate(Screens.RestaurantInformation, {
                  restaurant: space,
                  headerTitle: t('book.propertyOverview.meetingsTitle'),
                })
              }
              title={toPlainText(space.title ?? '')}
            />
          </View>
        ))}
      </View>
    </CardList>
  );
}
