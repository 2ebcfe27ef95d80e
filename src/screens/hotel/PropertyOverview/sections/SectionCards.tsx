/*
 * Shows a picture card for each of three sections of a hotel's content: dining, furnished suites
 * and meetings. Each section is looked up on its own, so any of the cards can be missing without
 * affecting the others. A press goes to the section's screen, except that dining may lead straight
 * to one restaurant.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { findSection, getCardPicture, resolveDiningNavigation } from '@/booking/property/content/sections';
import { ImageTextCard } from '@/components/ImageTextCard/ImageTextCard';
import { fallbackImageSources } from '@/components/ZANDImage/staticImages';
import type { PropertyContent } from '@/content/fetchers/properties';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';

/**
 * Shared by the cards, so that they are equally tall whichever of them are present.
 */
const HEIGHT = 148;

/** Where to eat, furnished suites and meeting rooms, as far as the hotel has them. */
export function SectionCards({ content }: { content: PropertyContent }) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const dining = findSection(content, 'dining');
  const furnished = findSection(content, 'furnished');
  const meetings = findSection(content, 'meetings-and-events');
  // The dining card depends on this target and not on the section itself: 'none' hides the card
  // even if a section was found. The other two cards need only their section.
  const target = resolveDiningNavigation(dining);
  const openDining = () => {
    // With a single restaurant the list is skipped and the restaurant is passed along as a
    // parameter. The check also narrows the type, without which target.restaurant couldn't be
    // read.
    if (target.type === 'single') {
      navigation.navigate(Screens.RestaurantInformation, { restaurant: target.restaurant });
    } else navigation.navigate(Screens.Dinings);
  };
  // A fragment adds no view of its own, so the cards become direct children of whatever contains
  // this component, and its layout places them.
  return (
    <>
      {target.type !== 'none' && (
        <ImageTextCard
          containerStyle={styles.card}
          fallbackImage={fallbackImageSources.dining}
          height={HEIGHT}
          imageContentPosition="bottom"
          imageUri={getCardPicture(dining?.image)}
          onPress={openDining}
          title={t('book.propertyOverview.diningSectionTitle')}
        />
      )}
      {furnished && (
        <ImageTextCard
          containerStyle={styles.card}
          fallbackImage={fallbackImageSources.furnished}
          height={HEIGHT}
          imageUri={getCardPicture(furnished.image)}
          onPress={() => navigation.navigate(Screens.Furnishings)}
          title={t('book.propertyOverview.furnishingSectionTitle')}
        />
      )}
      {meetings && (
        <ImageTextCard
          containerStyle={styles.card}
          fallbackImage={fallbackImageSources.meetings}
          height={HEIGHT}
          imageUri={getCardPicture(meetings.image)}
          onPress={() => navigation.navigate(Screens.Meetings)}
          title={t('book.propertyOverview.meetingsSectionTitle')}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ card: { marginHorizontal: 0, marginTop: 0 } });
