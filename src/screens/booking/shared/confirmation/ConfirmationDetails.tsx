/*
 * Lists up to three navigation rows: total for the stay, room details and cancellation policy.
 * Each row depends on its own prop, so the caller chooses the rows by what it passes. The room row
 * alone can navigate by itself; the other two just call back.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { DetailsNavRow } from '@/components/DetailsNavRow/DetailsNavRow';
import { useLocale } from '@/content/useLocale';
import type { RoomDetailsParams } from '@/navigation/bookingParams';
import { Screens } from '@/navigation/screens';

import { ConfirmationIds } from '../ConfirmationIds';

interface ConfirmationDetailsProps {
  room: RoomDetailsParams | null;
  /**
   * Leaving out this handler removes its row.
   */
  onTotalForStayPress?: () => void;
  /**
   * Replaces the navigation of the room row. It doesn't decide whether the row shows; the room
   * does.
   */
  onRoomDetailsNavigate?: (params: RoomDetailsParams) => void;
  onCancellationPolicyPress?: () => void;
  style: StyleProp<ViewStyle>;
}

/** Rows to all that the confirmation itself doesn't say. */
export function ConfirmationDetails({
  room,
  onTotalForStayPress,
  onRoomDetailsNavigate,
  onCancellationPolicyPress,
  style,
}: ConfirmationDetailsProps) {
  const { t } = useLocale();
  const navigation = useNavigation();
  // The caller's handler wins; otherwise the room's params go straight to the room details screen.
  const openRoom = onRoomDetailsNavigate ?? ((params) => navigation.navigate(Screens.RoomDetails, params));
  // With no rows left, an empty view would still take up whatever margin or padding the caller's
  // style brings.
  if (!room && !onTotalForStayPress && !onCancellationPolicyPress) return null;
  return (
    <View style={style}>
      {onTotalForStayPress && (
        <DetailsNavRow
          label={t('book.booking.orderSummaryCard.totalForStay')}
          onPress={onTotalForStayPress}
          testID={ConfirmationIds.totalForStayRow}
        />
      )}
      {room && (
        <DetailsNavRow
          label={t('book.roomsAndRates.roomDetailsTitle')}
          onPress={() => openRoom(room)}
          testID={ConfirmationIds.roomDetailsRow}
        />
      )}
      {onCancellationPolicyPress && (
        <DetailsNavRow
          label={t('stays.cancellationPolicy.screenTitle')}
          onPress={onCancellationPolicyPress}
          testID={ConfirmationIds.cancellationPolicyRow}
        />
      )}
    </View>
  );
}
