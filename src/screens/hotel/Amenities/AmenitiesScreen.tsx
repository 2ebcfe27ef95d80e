/*
 * Puts the amenities page together: pictures, the hotel's introduction, callout cards and two
 * lists of names. useAmenitiesScreen supplies the content and its loading state, and the sections
 * that have nothing to show leave themselves out. Scrolling is passed on to a reporter that notes
 * when the end is reached.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import { ScreenDetails } from '@/components/ScreenDetails/ScreenDetails';
import { theme } from '@/components/theme/theme';
import { ZANDDivider } from '@/components/ZANDDivider/ZANDDivider';
import { useLocale } from '@/content/useLocale';

import { HotelNotice } from '../shared/HotelNotice';
import { useReportEndReached } from '../shared/useReportEndReached';
import { AmenitiesPictures } from './AmenitiesPictures';
import { AmenitiesScreenIds } from './AmenitiesScreenIds';
import { AmenityNames } from './AmenityNames';
import { PropertyIntroCard } from './PropertyIntroCard';
import { useAmenitiesScreen } from './useAmenitiesScreen';

/** Everything that the hotel offers. */
export function AmenitiesScreen() {
  const { t } = useLocale();
  // Called before the early returns, as a hook must be, though only the finished page uses it.
  const reportScroll = useReportEndReached('amenities', 'All Amenities');
  // The loading state is taken off first; what remains in hotel is the content.
  const { isLoading, hasFailed, retry, ...hotel } = useAmenitiesScreen();
  const { images, propertyIntro, calloutCards, hotelAmenities, accessibleAmenities } = hotel;

  // Loading and failure each replace the whole page, pictures included, and the failure notice
  // offers a retry.
  if (isLoading) return <FullscreenLoadingSpinner />;
  if (hasFailed) return <HotelNotice message={t('common.errorMessage')} onRetry={retry} />;
  // A callout's headline goes in as the subtitle, so it gets the smaller style and isn't announced
  // as a header. The two lists always get their titles, but draw nothing when they are empty.
  return (
    <ScreenDetails onScroll={reportScroll} scrollable testID={AmenitiesScreenIds.scrollViewContainer}>
      <View style={styles.sections}>
        <AmenitiesPictures images={images} />
        {propertyIntro && (
          <>
            <PropertyIntroCard {...propertyIntro} />
            <ZANDDivider height={StyleSheet.hairlineWidth} />
          </>
        )}
        {calloutCards.map(({ headlineText, descriptionText }, index) => (
          <Fragment key={index}>
            <PropertyIntroCard description={descriptionText} subtitle={headlineText} />
            <ZANDDivider height={StyleSheet.hairlineWidth} />
          </Fragment>
        ))}
        <AmenityNames data={hotelAmenities} title={t('book.propertyOverview.amenities.hotelAmenities')} />
        <AmenityNames
          data={accessibleAmenities}
          testID={AmenitiesScreenIds.accessibleAmenitiesList}
          title={t('book.propertyOverview.amenities.accessibleAmenities')}
        />
      </View>
    </ScreenDetails>
  );
}

const styles = StyleSheet.create({ sections: { gap: theme.spacing.base } });
