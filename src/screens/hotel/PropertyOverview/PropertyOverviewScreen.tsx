/*
 * Lays out the page of one hotel: photos, a header, the info card, the details and a price footer
 * outside the scroll view. State and actions come from usePropertyOverviewScreen, and its view
 * value picks what fills the content area. Within a filled page, isComplete and record decide
 * further whether the details, a loader or a notice stand below the card.
 */
import { BlurTargetView } from 'expo-blur';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { BrandIcon } from '@/components/icons/BrandIcon';
import { PropertyOverviewIds } from '@/components/PropertyOverviewIds';
import { theme } from '@/components/theme/theme';
import { useBrandIconUrl } from '@/content/appConfig/useBrandIconUrl';

import { HotelTrouble } from '../shared/HotelTrouble';
import { PropertyOverviewHeader } from './header/PropertyOverviewHeader';
import { Hero } from './hero/Hero';
import { DetailsLoader } from './DetailsLoader';
import { DetailsNotice } from './DetailsNotice';
import { HotelDetails } from './HotelDetails';
import { HotelInfoCard } from './infoCard/HotelInfoCard';
import { HotelInfoLoader } from './infoCard/HotelInfoLoader';
import { PriceFooter } from './price/PriceFooter';
import { usePropertyOverviewScreen } from './usePropertyOverviewScreen';

/** One hotel, and what it costs for the stay that is searched for. */
export function PropertyOverviewScreen() {
  const page = usePropertyOverviewScreen();
  const { hotel, hotelName, record, isComplete } = page;
  const brandIconUrl = useBrandIconUrl(page.brandCode);
  // Shared by the photos and the header: the header receives it as the target of its blur, and
  // stands outside that target itself.
  const hero = useRef<View>(null);
  // The footer is there while loading and when filled, but not for a missing or failed hotel,
  // where no room could be chosen. Scroll events arrive at most about every 100 ms. A record
  // without a rating count gives the card 0, while no record gives no number at all, so the two
  // stay distinct. When isComplete is false, nothing follows the card, not even a loader.
  return (
    <View style={styles.screen}>
      <ScrollView onScroll={page.reportScroll} scrollEventThrottle={100}>
        <BlurTargetView ref={hero}>
          <Hero
            isComplete={isComplete}
            isLoading={page.arePhotosLoading}
            isScreenFocused={page.isScreenFocused}
            photos={page.photos}
          />
        </BlurTargetView>
        <PropertyOverviewHeader blurTarget={hero} hotel={hotel} />
        <View style={styles.content}>
          {page.view === 'loading' && <HotelInfoLoader />}
          {page.view === 'missing' && <HotelTrouble />}
          {page.view === 'failed' && <HotelTrouble onRetry={page.retry} />}
          {page.view === 'filled' && (
            <>
              <View>
                <HotelInfoCard
                  badges={page.badges}
                  hotelName={hotelName}
                  hotelRating={page.rating}
                  onEditDatesPress={page.openPriceCalendar}
                  onReviewPress={page.openReviews}
                  ratingCount={record && (record.ratingCount ?? 0)}
                  showEditDates={page.canEditDates}
                  stayDates={page.stayDates}
                />
                <BrandIcon style={styles.logo} testID={PropertyOverviewIds.brandBadge} uri={brandIconUrl} />
              </View>
              {isComplete && record ? (
                <HotelDetails brandCode={page.brandCode} onReviewPress={page.openReviews} record={record} />
              ) : null}
              {isComplete && !record && (page.isLoading ? <DetailsLoader /> : <DetailsNotice onRetry={page.retry} />)}
            </>
          )}
        </View>
      </ScrollView>
      {(page.view === 'loading' || page.view === 'filled') && (
        <PriceFooter
          canSelectRoom={page.canSelectRoom}
          isBookable={page.isBookable}
          onPriceCalendarPress={page.openPriceCalendar}
          onSelectRoom={page.selectRoom}
          price={page.price}
        />
      )}
    </View>
  );
}

const { color, spacing } = theme;

/**
 * The negative top margin draws the content up over the lower end of the photos. The logo is
 * placed against the plain View that wraps the card, so it moves with the card; taking that
 * wrapper away would tie it to the whole content area.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.subtle, flex: 1 },
  content: { ...formColumn, gap: spacing.base, marginTop: -spacing.xl, padding: spacing.md, paddingTop: 0 },
  // Lies half over the photos and half over the card.
  logo: { left: spacing.base, position: 'absolute', top: -spacing.base },
});
