import { StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { HotelTopBadge } from './HotelTopBadge';
import { RoomsAndRatesIds } from './RoomsAndRatesIds';

interface RoomBadgesProps {
  isAccessible: boolean;
  /** Empty when there are enough rooms. */
  roomsLeft: string;
  /** What lies over the lower edge of the photos. */
  overlap?: number;
}

/** What must not be missed, laid over a room's photos. Screen readers hear it with the room's name. */
export const RoomBadges = ({ isAccessible, roomsLeft, overlap = 0 }: RoomBadgesProps) => (
  <>
    {isAccessible && (
      <HotelTopBadge aria-hidden testID={RoomsAndRatesIds.accessibleRoomBadge}>
        <ZANDIcons height={ICON_SIZE} icon="wheelchair" fill={INVERTED} width={ICON_SIZE} />
      </HotelTopBadge>
    )}
    {roomsLeft !== '' && (
      <View
        aria-hidden
        style={[styles.roomsLeft, { bottom: overlap + spacing.md }]}
        testID={RoomsAndRatesIds.roomAvailabilityBadge}
      >
        <ZANDText numberOfLines={2} style={styles.roomsLeftText}>
          {roomsLeft}
        </ZANDText>
      </View>
    )}
  </>
);

const { color, cornerRadius, spacing, typography } = theme;
const INVERTED = color.foreground.default.primaryInverted;
const ICON_SIZE = typography.fontSizes.xl;

const styles = StyleSheet.create({
  roomsLeft: {
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.full,
    left: spacing.md,
    maxWidth: '45%', // beside it lie the photos' dots
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xs,
    pointerEvents: 'none',
    position: 'absolute',
  },
  roomsLeftText: {
    ...typography.text.labelSmall,
    color: color.foreground.default.primary,
  },
});
