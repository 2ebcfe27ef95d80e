/*
 * Draws the rooms of a hotel as a virtualised list, with the notices about the hotel as its
 * header. The parent owns the rooms, their images and what the rows share; the list itself
 * remembers which rooms are expanded and whether the fee was known at its first render. It begins
 * with one room and grows to all of them after the first paint. A fee known from the start goes
 * into the header, a later one below the list.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { RoomTypeGroup } from '@/booking/property/roomTypeGroups';
import { useGutter } from '@/components/PropertyCard/useGutter';
import { theme } from '@/components/theme/theme';
import type { CarouselImage } from '@/content/images/types';
import { useAfterPaint } from '@/platform/afterPaint/useAfterPaint';
import { ListCell } from '@/platform/listCell/ListCell';

import { RoomsAndRatesIds } from '../shared/RoomsAndRatesIds';
import { HotelNotices } from './header/HotelNotices';
import { PropertyFeeBanner } from './header/PropertyFeeBanner';
import { RoomsItem, type RoomsItemProps } from './row/RoomsItem';
import { useRoomsItem } from './row/useRoomsItem';

/**
 * What the parent hands through to the rows unchanged. The omitted props differ from room to room
 * or come from the list itself.
 */
type Shared = Omit<RoomsItemProps, 'room' | 'images' | 'cards' | 'isExpanded' | 'onToggleRates'>;

interface RoomsListProps extends Shared {
  ref?: Ref<FlashListRef<RoomTypeGroup>>;
  rooms: readonly RoomTypeGroup[];
  /** By the code of the room type. */
  roomImages: Readonly<Record<string, CarouselImage[]>>;
  resortFee?: string;
  isRateMissing: boolean;
}

/**
 * How far beyond the visible part FlashList prepares rows, in density-independent pixels.
 */
const DRAW_DISTANCE = 500;
const FIRST_LOOK_MS = 50;

/** The rooms one below the other. A room that shows all its rates still does when the guest comes back to it. */
export function RoomsList({ ref, rooms, roomImages, resortFee, isRateMissing, ...shared }: RoomsListProps) {
  const { bottom } = useSafeAreaInsets();
  const gutter = useGutter();
  const cards = useRoomsItem();
  // The first picture holds one room. The others lie almost wholly below the screen's edge, and follow at once.
  const hasPainted = useAfterPaint<boolean>(true, { first: false, delayMs: FIRST_LOOK_MS });
  // One that comes later stands below the list: it must not push another rate under the guest's finger.
  const [isFeeInTime] = useState(resortFee !== undefined);
  // Kept here by key and not in the rows: FlashList recycles those, so their own state could turn
  // up under another room.
  const [expanded, setExpanded] = useState<readonly string[]>([]);
  // Works from the previous keys, so two presses before a render both count. From ['a'], a press
  // on b gives ['a', 'b'], and one on a then gives ['b'].
  const toggleRates = ({ key }: RoomTypeGroup) =>
    setExpanded((keys) => (keys.includes(key) ? keys.filter((other) => other !== key) : [...keys, key]));

  // A room type that has no entry in roomImages hands undefined images to its row.
  const renderRoom = ({ item: room }: { item: RoomTypeGroup }) => (
    <View style={styles.cell}>
      <RoomsItem
        {...shared}
        cards={cards}
        images={roomImages[room.roomTypeCode]}
        isExpanded={expanded.includes(room.key)}
        onToggleRates={toggleRates}
        room={room}
      />
    </View>
  );
  return (
    <>
      <FlashList
        CellRendererComponent={ListCell}
        contentContainerStyle={{
          paddingBottom: Math.max(bottom + spacing.sm, spacing['3xl']),
          paddingHorizontal: 10 + gutter,
          paddingTop: spacing.md,
        }}
        data={hasPainted ? rooms : rooms.slice(0, 1)}
        drawDistance={DRAW_DISTANCE}
        keyExtractor={({ key }) => key}
        ListHeaderComponent={
          <HotelNotices
            missingRate={isRateMissing ? shared.stay : undefined}
            resortFee={isFeeInTime ? resortFee : undefined}
          />
        }
        maintainVisibleContentPosition={{ disabled: true }}
        ref={ref}
        renderItem={renderRoom}
        testID={RoomsAndRatesIds.roomsList}
      />
      {!isFeeInTime && resortFee && (
        <View style={[styles.lateFee, { marginBottom: bottom + spacing.sm, marginHorizontal: 10 + gutter }]}>
          <PropertyFeeBanner message={resortFee} />
        </View>
      )}
    </>
  );
}

/**
 * The component above uses this as well, but not before it renders, when the module has been
 * evaluated.
 */
const { spacing } = theme;

const styles = StyleSheet.create({ cell: { paddingBottom: spacing.md }, lateFee: { marginTop: spacing.sm } });
