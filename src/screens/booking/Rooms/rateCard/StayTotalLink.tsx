import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';

import { createRoomsAndRatesLinkClickEvent } from '@/analytics/events/roomsEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { priceStyles } from '@/components/PropertyCard/styles';
import { theme } from '@/components/theme/theme';
import { useSafePressHandler } from '@/components/ZANDButton/useSafePressHandler';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { formatBookingCurrency } from '@/content/money/formatBookingCurrency';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';

import type { RatesItemProps } from './RatesItem';

type StayTotalLinkProps = Pick<
  RatesItemProps,
  'rate' | 'room' | 'roomName' | 'currencyCode' | 'totalForStay' | 'modifyStayConfirmationNumber' | 'stay'
>;

/** Leads from a rate's card to all that the rate comes to. */
export function StayTotalLink({ currencyCode, totalForStay, ...params }: StayTotalLinkProps) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const { dispatchEvent } = useAnalytics();
  const { handleSafePress } = useSafePressHandler();
  const { rate, room, roomName, modifyStayConfirmationNumber, stay } = params;
  const label = t('book.roomsAndRates.totalForStay');

  const open = () => {
    const linkUrl = 'app://rooms_and_rates/rate_details';
    dispatchEvent(createRoomsAndRatesLinkClickEvent({ headerText: roomName, linkText: label, linkUrl }));
    navigation.navigate(Screens.RateDetails, { rate, room, roomName, modifyStayConfirmationNumber, stay });
  };

  return (
    <Pressable
      accessibilityLabel={label}
      accessibilityRole="button"
      onPress={() => void handleSafePress(open)}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <ZANDText style={styles.text}>{label}</ZANDText>
      {totalForStay !== undefined && (
        <ZANDText style={priceStyles.small}>{formatBookingCurrency(totalForStay, currencyCode)}</ZANDText>
      )}
    </Pressable>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  // As large as a finger, and so down to the card's edge.
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44, paddingVertical: spacing.sm },
  pressed: { opacity: 0.7 },
  text: {
    ...typography.fonts.bold.normal,
    color: color.foreground.brand.link,
    fontSize: typography.fontSizes.md,
    lineHeight: spacing.base,
  },
});
