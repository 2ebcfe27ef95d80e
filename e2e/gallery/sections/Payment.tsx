/*
 * Runs the payment step of a booking in a small navigator of its own, with a reduced booking
 * screen as the start and the app's real payment route as the target. The booking screen reads the
 * chosen method from the store, so a method picked on the payment screen shows on the card after
 * going back. Layout, options and route definitions are the app's own.
 */
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';

import { createStackScreens } from '@/app/createStackScreens';
import { renderScreenLayout, stackOptions } from '@/app/stackLayout';
import { useSessionRenewal } from '@/auth/session/useSessionRenewal';
import { useAuthState } from '@/auth/useAuthState';
import { theme } from '@/components/theme/theme';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import { CanadaCCBanner } from '@/screens/booking/Booking/canadaCard/CanadaCCBanner';
import { PaymentMethodCard, PaymentMethodCardSkeleton } from '@/screens/booking/Booking/payment/PaymentMethodCard';
import { useSavedPaymentOnBooking } from '@/screens/booking/Booking/payment/useSavedPaymentOnBooking';
import { bookingRoutes } from '@/screens/booking/routes';
import { useAppSelector } from '@/store/hooks';
import { selectPaymentMethodDisplay } from '@/store/slices/bookingSlice';

/**
 * Created once at module level; a navigator made during render would be a new component each time
 * and would remount its screens.
 */
const Stack = createNativeStackNavigator();
/**
 * Keeps just the payment method route. Both links in Booking navigate to that name, so it has to
 * be registered here.
 */
const paymentRoutes = bookingRoutes.filter(({ name }) => name === Screens.PaymentMethod);

/** As much of a booking as paying needs. `&e2eMockEmail=` signs a member in. */
function Booking() {
  // Called for its effect alone; no result is used.
  useSessionRenewal();
  const navigation = useNavigation();
  const { isAuthenticated } = useAuthState();
  // Told whether a member is signed in, since saved payment methods belong to an account.
  const { savedPaymentLoading, HiddenWalletWebView } = useSavedPaymentOnBooking(isAuthenticated);
  const method = useAppSelector(selectPaymentMethodDisplay);
  // The hidden web view stands outside the condition, so it stays mounted while the skeleton gives
  // way to the card. The skeleton needs both a signed-in member and a running load; a guest gets
  // the card at once. The card passes fromBooking: true, while the link below opens the same
  // screen without parameters.
  return (
    <View style={styles.booking}>
      {HiddenWalletWebView}
      {isAuthenticated && savedPaymentLoading ? (
        <PaymentMethodCardSkeleton />
      ) : (
        <PaymentMethodCard
          {...method}
          onPress={() => navigation.navigate(Screens.PaymentMethod, { fromBooking: true })}
        />
      )}
      <CanadaCCBanner />
      <ZANDTextLink label="Cards of the account" onPress={() => navigation.navigate(Screens.PaymentMethod)} />
    </View>
  );
}

/** The way from a booking to its payment method and back. */
export function Payment() {
  const { t } = useLocale();
  // Booking has to be a screen inside the container, because it calls useNavigation. The document
  // title is switched off so that moving between screens does not rename the web page.
  // createStackScreens is called as a function, not used as an element, because a navigator
  // accepts only screens, groups and fragments as direct children.
  return (
    <View style={styles.phone}>
      <NavigationContainer documentTitle={{ enabled: false }}>
        <Stack.Navigator screenLayout={renderScreenLayout} screenOptions={stackOptions}>
          <Stack.Screen component={Booking} name={Screens.Booking} options={{ title: 'Your stay' }} />
          {createStackScreens(Stack, paymentRoutes, t)}
        </Stack.Navigator>
      </NavigationContainer>
    </View>
  );
}

/**
 * The fixed height gives the navigator, which fills its parent, something to fill.
 */
const styles = StyleSheet.create({
  phone: { height: 760 },
  booking: {
    backgroundColor: theme.color.background.default.subtle,
    flex: 1,
    gap: theme.spacing.base,
    padding: theme.spacing.md,
  },
});
