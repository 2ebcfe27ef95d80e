import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { EmptyState } from '@/components/EmptyState/EmptyState';
import { OverlayHeader } from '@/components/overlays/OverlayHeader';
import { fallbackImageSources } from '@/components/ZANDImage/staticImages';
import { useLocale } from '@/content/useLocale';
import { resetNavigationToBook } from '@/navigation/resets';

import { BookingIds } from '../shared/BookingIds';
import { BookingScreen } from './BookingScreen';
import { useChosenStay } from './useChosenStay';

/** A link may lead here before any room was chosen. Afterwards the page stays: a booked room is chosen no longer. */
export function BookingRoute() {
  const { stay } = useChosenStay();
  const [hasRoom] = useState(stay !== null);
  return hasRoom ? <BookingScreen /> : <NoRoomChosen />;
}

function NoRoomChosen() {
  const { t } = useLocale();
  const navigation = useNavigation();
  return (
    <View style={styles.screen}>
      <EmptyState
        button={{ label: t('book.booking.noRoom.cta'), onPress: () => resetNavigationToBook(navigation) }}
        picture={fallbackImageSources.property}
        testID={BookingIds.noRoom}
        text={t('book.booking.noRoom.body')}
        title={t('book.booking.noRoom.title')}
      />
      <OverlayHeader backButtonTestID={BookingIds.backButton} onBackPress={() => navigation.goBack()} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
