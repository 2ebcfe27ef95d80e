import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { Card } from '@/components/Card/Card';
import { TroubleMessage } from '@/components/NoConnection/TroubleMessage';
import { useLocale } from '@/content/useLocale';
import { resetNavigationToBook } from '@/navigation/resets';

/** Takes the place of everything that is said of a hotel: there is no such hotel, or it couldn't be loaded. */
export function HotelTrouble({ onRetry }: { onRetry?: () => void }) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const trouble = onRetry ? 'notLoaded' : 'notFound';
  const retry = onRetry && { label: t('common.retry'), onPress: onRetry };
  return (
    <Card containerStyle={styles.card}>
      <TroubleMessage
        description={t(`book.propertyOverview.${trouble}.description`)}
        remedy={retry ?? { label: t('wishlist.states.empty.cta'), onPress: () => resetNavigationToBook(navigation) }}
        title={t(`book.propertyOverview.${trouble}.title`)}
      />
    </Card>
  );
}

const styles = StyleSheet.create({ card: { minHeight: 300 } });
