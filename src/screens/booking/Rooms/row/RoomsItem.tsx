/*
 * Draws one room as a card: photos on top, and over their lower edge a panel with the name, a link
 * to the details and the rates. It holds no state of its own. Presses are turned into analytics
 * events, a navigation, or calls to the parent, which decides what is expanded and what is
 * selected.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { createRoomsAndRatesLinkClickEvent } from '@/analytics/events/roomsEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import type { RoomTypeGroup } from '@/booking/property/roomTypeGroups';
import { theme } from '@/components/theme/theme';
import { useSafePressHandler } from '@/components/ZANDButton/useSafePressHandler';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import type { CarouselImage } from '@/content/images/types';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import { useAppStore } from '@/store/hooks';
import { selectAccessibleAmenities, selectHotelAmenities } from '@/store/slices/bookingSlice';

import { RoomsAndRatesIds } from '../../shared/RoomsAndRatesIds';
import type { RateChoice } from '../../shared/selectRate/describeSelection';
import { OVERLAP, RoomPhotos } from './RoomPhotos';
import { RoomRates, type RoomRatesProps } from './RoomRates';
import { getRoomLabel, getRoomsLeft } from '../../shared/roomTexts';

/**
 * The omitted props are those this component supplies itself. The room has another type here: a
 * group, whose roomType is the room that RoomRates expects and whose rates are the list it shows.
 */
export interface RoomsItemProps extends Omit<RoomRatesProps, 'rates' | 'room' | 'onRatePress' | 'onToggle'> {
  room: RoomTypeGroup;
  images?: readonly CarouselImage[];
  isLoadingImage: boolean;
  onToggleRates: (room: RoomTypeGroup) => void;
  onSelectRate: (choice: RateChoice) => void;
}

/** One kind of room: its photos, its name and what it costs. */
export function RoomsItem({
  room,
  images = [],
  isLoadingImage,
  onToggleRates,
  onSelectRate,
  ...rates
}: RoomsItemProps) {
  // Here the name rates means all remaining props, such as isExpanded and stay. The list of rates
  // is room.rates.
  const { t } = useLocale();
  const navigation = useNavigation();
  // The store itself is taken, not a selected value, so a change in the amenities does not render
  // every room again.
  const store = useAppStore();
  const { dispatchEvent } = useAnalytics();
  const { handleSafePress } = useSafePressHandler();
  const { roomType, roomName, roomTypeCode } = room;
  const roomsLeft = getRoomsLeft(roomType, t);

  // The event carries the translated text of the link, so what is reported depends on the guest's
  // language.
  const reportLink = (text: 'roomsDetailsAndAmenities' | 'viewAllRates', linkUrl?: string) =>
    dispatchEvent(
      createRoomsAndRatesLinkClickEvent({ headerText: roomName, linkText: t(`book.roomsAndRates.${text}`), linkUrl }),
    );

  // Everything the details screen is given travels as route params. The state is read at the
  // moment of the press, so the amenities are the latest ones. The images are a readonly prop and
  // are spread into a new array, which is empty when the room has none.
  const openDetails = () => {
    reportLink('roomsDetailsAndAmenities', 'app://rooms_and_rates/room_details');
    const state = store.getState();
    navigation.navigate(Screens.RoomDetails, {
      roomTypeCode,
      roomName,
      roomDescription: roomType.roomDescription,
      hotelAmenities: selectHotelAmenities(state),
      accessibleAmenities: selectAccessibleAmenities(state),
      images: [...images],
      isAccessible: roomType.accessible,
      numberOfUnits: roomType.noOfUnits,
    });
  };

  const toggleRates = () => {
    // isExpanded still has its value from before the press, so this reports opening and leaves
    // closing unreported. It has to be read before the parent is told.
    if (!rates.isExpanded) reportLink('viewAllRates');
    onToggleRates(room);
  };

  // The explicit props follow the spread and complete what RoomsItemProps left out. A pressed rate
  // is joined with its room and stay here, so the parent gets the whole choice in one object.
  return (
    <View style={styles.room}>
      <RoomPhotos images={images} isAccessible={roomType.accessible} isLoading={isLoadingImage} roomsLeft={roomsLeft} />
      <View style={styles.panel}>
        <View>
          <ZANDText
            accessibilityLabel={getRoomLabel(roomType, roomsLeft, t)}
            accessibilityRole="header"
            style={styles.name}
            testID={RoomsAndRatesIds.roomCardName}
          >
            {roomName}
          </ZANDText>
          <ZANDTextLink
            containerStyle={styles.details}
            label={t('book.roomsAndRates.roomsDetailsAndAmenities')}
            onPress={() => handleSafePress(openDetails)}
            testID={RoomsAndRatesIds.roomDetailsLink}
            variant="secondaryActionLink"
          />
        </View>
        <RoomRates
          {...rates}
          onRatePress={(rate) => onSelectRate({ rate, room: roomType, stay: rates.stay })}
          onToggle={toggleRates}
          rates={room.rates}
          room={roomType}
        />
      </View>
    </View>
  );
}

const { color, cornerRadius, shadows, spacing, typography } = theme;

/**
 * The negative margin pulls the panel 20 up over photos that are 200 high, which leaves 180 of
 * them uncovered. The badges receive the same OVERLAP, so change it only at its source.
 */
const styles = StyleSheet.create({
  room: { backgroundColor: color.background.default.lightest, borderRadius: cornerRadius.md, ...shadows.sm },
  panel: {
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.lg,
    gap: spacing.sm,
    marginTop: -OVERLAP,
    padding: spacing.base,
  },
  name: {
    ...typography.text.headingTight,
    color: color.foreground.default.primary,
  },
  details: { justifyContent: 'flex-start', minHeight: 44 },
});
