import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { useAnalytics } from '@/analytics/useAnalytics';
import { HeroCarousel } from '@/components/carousel/HeroCarousel';
import type { Rectangle } from '@/components/carousel/useCarouselTap';
import { useGutter } from '@/components/PropertyCard/useGutter';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import { useAppDispatch } from '@/store/hooks';
import { getInitialDates } from '@/store/slices/bookingDates';
import { clearPropertyDates, setEndDate, setStartDate } from '@/store/slices/bookingSlice';

import { HOME_MEMBER_CARD_INSET as INSET } from '../../shared/hero/heroGeometry';
import { createHomeCardSwipeDirectionEvent, createHomeTakeAnotherLookCardClickEvent } from '../homeEvents';
import { HomeScreenIds } from '../HomeScreenIds';
import { HomeSection } from '../HomeSection';
import { CARD_TOTAL_HEIGHT, CARD_WIDTH, HEART_AREA } from './cardSizes';
import { HomeTakeAnotherLookCard } from './HomeTakeAnotherLookCard';
import { type TakeAnotherLookProperty, useHomeTakeAnotherLook } from './useHomeTakeAnotherLook';

const TEXTS = 'homeScreen.takeAnotherLook';

/** Hotels that the guest may like. */
export function HomeTakeAnotherLook() {
  const { t } = useLocale();
  const { width } = useWindowDimensions();
  const gutter = useGutter();
  const properties = useHomeTakeAnotherLook();
  const openProperty = useOpenProperty();
  const reportSwipe = useReportSwipe();
  const heartArea = useSharedValue<Rectangle | null>(HEART_AREA);
  if (properties.length === 0) return null;
  return (
    <HomeSection testID={HomeScreenIds.takeAnotherLook} title={t(`${TEXTS}.sectionTitle`)}>
      <View style={[styles.strip, { marginRight: -INSET - gutter }]}>
        <HeroCarousel
          accessibilityHintKey={`${TEXTS}.carousel.accessibilityHint`}
          accessibilityLabelKey={`${TEXTS}.carousel.accessibilityLabel`}
          containerAccessibilityHintKey={`${TEXTS}.carousel.containerAccessibilityHint`}
          containerAccessibilityLabelKey={`${TEXTS}.carousel.containerAccessibilityLabel`}
          height={CARD_TOTAL_HEIGHT}
          imageTapExclusionRect={heartArea}
          items={properties}
          noImagesAvailableKey={`${TEXTS}.carousel.noItemsAvailable`}
          onIndexChange={reportSwipe}
          onItemPress={(_index, property) => openProperty(property)}
          peekGap={theme.spacing.lg}
          peekOffset={CARD_WIDTH / width}
          renderComponent={HomeTakeAnotherLookCard}
          showPagination={false}
          testID={`${HomeScreenIds.takeAnotherLook}-carousel`}
          usePeek
          width={width - gutter}
        />
      </View>
    </HomeSection>
  );
}

/** Opens a hotel for tonight, whatever was searched for before. */
function useOpenProperty() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { dispatchEvent } = useAnalytics();
  return ({ title, pdpUrl, hotelCode }: TakeAnotherLookProperty) => {
    dispatchEvent(createHomeTakeAnotherLookCardClickEvent({ cardText: title, cardUrl: pdpUrl }));
    if (!hotelCode) return;
    const { startDate, endDate } = getInitialDates();
    dispatch(setStartDate(startDate));
    dispatch(setEndDate(endDate));
    dispatch(clearPropertyDates()); // another hotel's calendar may have given the same night a rate of its own
    navigation.navigate(Screens.PropertyOverview, { isAvailable: true, propertyId: hotelCode });
  };
}

function useReportSwipe() {
  const { dispatchEvent } = useAnalytics();
  const lastIndex = useRef(0);
  return (index: number) => {
    if (index === lastIndex.current) return;
    dispatchEvent(createHomeCardSwipeDirectionEvent(index > lastIndex.current ? 'right' : 'left'));
    lastIndex.current = index;
  };
}

const styles = StyleSheet.create({ strip: { marginLeft: -INSET } });
