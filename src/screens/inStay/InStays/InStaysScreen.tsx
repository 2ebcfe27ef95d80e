/*
 * Draws the hub of a stay: the hotel's picture as background and, in front of it, one of two
 * contents. While the reservations load, a greeting fills the screen; afterwards a scroll view
 * holds either the active stay or a short message, with the link to all stays below in both cases.
 * Which stay counts as active is decided in useInStays, starting from the reservation in the
 * route's params if there is one. The screen itself keeps no state and passes the hook's results
 * on.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useRefreshReservationsOnFocus } from '@/booking/stays/useRefreshReservationsOnFocus';
import { FocusAwareStatusBar } from '@/components/FocusAwareStatusBar/FocusAwareStatusBar';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import type { MyStaysStackParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';

import { ActiveStayContent } from './ActiveStayContent';
import { useInStays } from './activeStay/useInStays';
import { AllStaysLink } from './AllStaysLink';
import { HotelBackground } from './HotelBackground';
import { StayGreeting } from './StayGreeting';

/** The hotel's front desk on the phone, for guests who are in the house or about to come. */
export function InStaysScreen() {
  const { t } = useLocale();
  const { top } = useSafeAreaInsets();
  const { params } = useRoute<RouteProp<MyStaysStackParams, typeof Screens.InStays>>();
  useRefreshReservationsOnFocus();
  // Whatever isn't named here stays in the rest object and is spread into ActiveStayContent, so a
  // field added to the hook's result arrives there without a change in this place. isCanceled is
  // taken out because only the message shown without a stay depends on it.
  const { activeStay, isCanceled, isLoadingReservations, ...stays } = useInStays(params?.reservation);
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <FocusAwareStatusBar style="light" />
      <HotelBackground uri={stays.activeImgHotelUrl} />
      {isLoadingReservations ? (
        <StayGreeting firstName={activeStay?.rooms.firstName} />
      ) : (
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          {activeStay ? (
            // Another stay begins with its own sheet closed and its own answers.
            <ActiveStayContent key={activeStay.confirmationNumber} stay={activeStay} {...stays} />
          ) : (
            <ZANDText style={styles.noStay}>
              {t(isCanceled ? 'stays.cancellationConfirmation.headline' : 'stays.inStays.noActiveStays')}
            </ZANDText>
          )}
          <AllStaysLink onPress={stays.handleSeeAllStays} />
        </ScrollView>
      )}
    </View>
  );
}

/**
 * Defined below the component, which works because its body first runs at render time, when the
 * whole module has been evaluated.
 */
const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.brand.primary, flex: 1 },
  content: { flexGrow: 1, paddingBottom: spacing['2xl'] },
  noStay: {
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes.lg,
    lineHeight: 24,
    marginTop: 'auto',
    padding: spacing.xl,
    textAlign: 'center',
  },
});
