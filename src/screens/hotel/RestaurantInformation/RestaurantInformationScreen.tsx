import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { RestaurantDescription } from './description/RestaurantDescription';
import { LinkRow } from './LinkRow';
import { OpeningHours } from './OpeningHours';
import { ReservationBar } from './ReservationBar';
import { RestaurantInformationScreenIds } from './RestaurantInformationScreenIds';
import { RestaurantPicture } from './RestaurantPicture';
import { useRestaurantInformationScreen } from './useRestaurantInformationScreen';

/** A restaurant or a meeting space. */
export function RestaurantInformationScreen() {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const { title, description, hours, websiteLink, phoneLink, reservationLink, openLink, askToCall, ...picture } =
    useRestaurantInformationScreen();
  const endOfList = reservationLink ? theme.spacing['2xl'] : Math.max(bottom + theme.spacing.sm, theme.spacing['2xl']);
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={{ paddingBottom: endOfList }}>
        <RestaurantPicture {...picture} title={title} />
        <View style={styles.content} testID={RestaurantInformationScreenIds.contentContainer}>
          <ZANDText accessibilityRole="header" style={styles.title}>
            {title}
          </ZANDText>
          <RestaurantDescription html={description} />
          {hours.length > 0 && <OpeningHours hours={hours} />}
          {websiteLink && (
            <LinkRow
              icon="globe"
              label={t('book.propertyOverview.restaurantInformation.visitWebsite')}
              onPress={() => openLink(websiteLink)}
            />
          )}
          {phoneLink && (
            <LinkRow
              icon="phone"
              label={t('book.propertyOverview.restaurantInformation.callRestaurant')}
              onPress={() => askToCall(phoneLink)}
            />
          )}
        </View>
      </ScrollView>
      {reservationLink && <ReservationBar onPress={() => openLink(reservationLink)} />}
    </View>
  );
}

const { color, letterSpacing, spacing, typography } = theme;

const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.subtle, flex: 1 },
  content: { ...formColumn, paddingHorizontal: spacing.base, paddingTop: spacing['2xl'] },
  title: {
    ...typography.fonts.light.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.lg,
    letterSpacing: letterSpacing['016'],
    lineHeight: 24,
    paddingBottom: spacing.base,
  },
});
