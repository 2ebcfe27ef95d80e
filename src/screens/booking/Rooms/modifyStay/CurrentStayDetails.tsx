import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDAccordion } from '@/components/ZANDAccordion/ZANDAccordion';
import { fallbackImageSources } from '@/components/ZANDImage/staticImages';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';
import type { RoomDetailsParams } from '@/navigation/bookingParams';
import { Screens } from '@/navigation/screens';
import type { CurrentStay } from '@/store/types/currentStay';

interface CurrentStayDetailsProps
  extends Omit<RoomDetailsParams, 'images'>, Pick<CurrentStay, 'rateName' | 'nightlyRate' | 'partyAndRoomSummary'> {
  imageUrl?: string;
  roomImages?: RoomDetailsParams['images'];
  /** Called before the room's details open. */
  onRoomDetailsAnalytics?: () => void;
}

/** The stay as it is booked, for comparison with the rooms below. */
export function CurrentStayDetails({
  rateName,
  nightlyRate,
  partyAndRoomSummary,
  imageUrl,
  roomImages,
  onRoomDetailsAnalytics,
  ...room
}: CurrentStayDetailsProps) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const openRoomDetails = () => {
    onRoomDetailsAnalytics?.();
    navigation.navigate(Screens.RoomDetails, { ...room, images: roomImages });
  };
  return (
    <View style={styles.section} testID="current-stay-details">
      <ZANDAccordion
        containerStyle={styles.accordion}
        testID="current-stay-details-accordion"
        title={t('book.roomsAndRates.currentStayDetails.title')}
      >
        <View style={styles.room}>
          <ZANDImage
            accessibilityLabel={room.roomName}
            contentFit="cover"
            fallbackSource={fallbackImageSources.rooms}
            source={imageUrl}
            style={styles.picture}
            testID="current-stay-room-image"
          />
          <View style={styles.texts}>
            <ZANDText style={styles.strong}>{room.roomName}</ZANDText>
            <ZANDText style={styles.small}>{partyAndRoomSummary}</ZANDText>
          </View>
        </View>
        <ZANDTextLink
          accessibilityRole="link"
          containerStyle={styles.link}
          label={t('book.roomsAndRates.currentStayDetails.seeRoomDetails')}
          onPress={openRoomDetails}
          testID="see-room-details-link"
        />
        <View style={styles.price}>
          <ZANDText numberOfLines={1} style={[styles.small, styles.rateName]}>
            {rateName}
          </ZANDText>
          {/* The price names its currency itself. */}
          <ZANDText style={styles.strong}>{`${nightlyRate}${t('book.roomsAndRates.currencyPerNight')}`}</ZANDText>
        </View>
      </ZANDAccordion>
    </View>
  );
}

const { color, cornerRadius, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { padding: spacing.sm },
  accordion: { marginHorizontal: 0 },
  room: { flexDirection: 'row', gap: spacing.md },
  picture: { borderRadius: cornerRadius.sm, flexShrink: 1, height: 82, width: 142 },
  texts: { flex: 1, gap: spacing.xs, minWidth: 110 },
  strong: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primary,
  },
  small: { color: color.foreground.default.secondary, ...typography.text.note },
  link: { justifyContent: 'flex-start', minHeight: 44 },
  price: { alignItems: 'center', flexDirection: 'row', gap: spacing.md, justifyContent: 'space-between' },
  rateName: { flex: 1 },
});
