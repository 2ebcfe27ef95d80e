/*
 * Lays out one stay: header, banner and main button, contact buttons, tiles, perk, extras and
 * attractions. What to show comes from useInStayLayout, whose isAsking says that an answer is
 * still awaited. Until that answer and the one about the alert are in, or no longer waited for,
 * the lower part is laid out but can be neither seen nor pressed. The alert then stands above or
 * below that part, depending on whether it came in time.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { PropertyAlertPanel } from '@/components/PropertyAlertPanel/PropertyAlertPanel';
import { theme } from '@/components/theme/theme';
import { useIsInTime } from '@/navigation/useIsInTime';
import { Screens } from '@/navigation/screens';
import type { Reservation, ReservationProperty } from '@/services/reservations/types';

import { AttractionsSection } from './attractions/AttractionsSection';
import { CheckInOutDisplay } from './banner/CheckInOutDisplay';
import { CHECKOUT_SECTION_HEIGHT, CheckoutSection } from './banner/CheckoutSection';
import { EnhanceYourStay } from './enhance/EnhanceYourStay';
import { StayHeader } from './header/StayHeader';
import { InStayTestIds } from './InStayTestIds';
import { useInStayLayout } from './layout/useInStayLayout';
import { MemberPerk } from './perk/MemberPerk';
import { InStayActionButtons } from './pieces/InStayActionButtons';
import { IN_STAY_BUTTON_HEIGHT, InStayButton } from './pieces/InStayButton';
import { InStayInfoSheet } from './pieces/InStayInfoSheet';
import { InStayQuickActionsGrid } from './quickActions/InStayQuickActionsGrid';

/**
 * All but the stay and its property is gathered as hotel in the component.
 */
export interface ActiveStayContentProps {
  stay: Reservation;
  /**
   * Empty when there is nothing to tell; no panel is drawn then.
   */
  hotelAlertMessage: string;
  /** Nobody knows yet whether the hotel has one, and it is worth waiting for. */
  isLoadingAlert: boolean;
  handleSharePress: () => void;
  activePropertyPhone: string;
  activeProperty?: ReservationProperty;
  activePropertyName: string;
  activeAddress: string;
}

/** One stay, from its hotel to what lies around it. */
export function ActiveStayContent({ stay, activeProperty, ...hotel }: ActiveStayContentProps) {
  const navigation = useNavigation();
  const layout = useInStayLayout(stay, activeProperty);
  const { banner, hubButton, quickActions, infoSheet } = layout;
  const [isSettled, setIsSettled] = useState(false);
  // A one-way latch: a later question sets isAsking again but doesn't hide the content a second
  // time. Setting state while rendering makes React render again at once, and the check of
  // isSettled keeps that from looping.
  if (!isSettled && !layout.isAsking && !hotel.isLoadingAlert) setIsSettled(true);
  const openChat = () => navigation.navigate(Screens.CanaryChat, layout.canaryParams);
  // A notice that comes once the content is settled must not push it down under the guest's
  // finger, so it is drawn after that content instead of before it.
  const isAlertInTime = useIsInTime(hotel.hotelAlertMessage !== '', isSettled);
  const alert = hotel.hotelAlertMessage !== '' && (
    <View style={styles.section} testID={InStayTestIds.alertSection}>
      <PropertyAlertPanel
        backgroundColor={theme.color.container.brand.highlight}
        defaultExpanded={false}
        message={hotel.hotelAlertMessage}
        showIcon={false}
      />
    </View>
  );
  // While the answer is awaited, empty boxes hold the room of the missing banner and of the
  // button, so less jumps when they arrive. The message button is drawn then too, but gets no
  // handler before hasChat is true.
  return (
    <>
      <StayHeader
        address={hotel.activeAddress}
        confirmationNumber={stay.confirmationNumber}
        propertyName={hotel.activePropertyName}
        welcomePill={layout.welcomePill}
      />
      <View style={styles.section} testID={InStayTestIds.bannerSection}>
        {banner?.kind === 'dates' && <CheckInOutDisplay {...banner.props} />}
        {banner?.kind === 'checkout' && <CheckoutSection {...banner.props} />}
        {layout.isAsking && !banner && <View style={styles.checkoutPlace} />}
        {hubButton && <InStayButton {...hubButton} />}
        {layout.isAsking && <View style={styles.buttonPlace} />}
      </View>
      <InStayActionButtons
        countryCode={activeProperty?.propertyCountryCode}
        hotelName={hotel.activePropertyName}
        latitude={activeProperty?.latitude}
        longitude={activeProperty?.longitude}
        onMessagePropertyPress={layout.hasChat ? openChat : undefined}
        onSharePress={hotel.handleSharePress}
        phone={hotel.activePropertyPhone}
        showSMSButton={layout.hasChat || layout.isAsking}
        testID={InStayTestIds.actionButtons}
      />
      {isAlertInTime && alert}
      {/* The notice and the tiles push away what follows them, so nobody can press that before they are known. */}
      <View aria-hidden={!isSettled} style={!isSettled && styles.awaiting}>
        {/* Most tiles wait for the same answer as the button: they come together. */}
        {quickActions.length > 0 && !layout.isAsking && (
          <InStayQuickActionsGrid actions={quickActions} testID={InStayTestIds.quickActions} />
        )}
        <MemberPerk property={activeProperty} />
        <EnhanceYourStay address={hotel.activeAddress} property={activeProperty} stay={stay} />
        <AttractionsSection property={activeProperty} stay={stay} />
      </View>
      {!isAlertInTime && alert}
      <InStayInfoSheet {...infoSheet} onClose={infoSheet.dismiss} />
    </>
  );
}

/**
 * The awaiting style uses opacity, so the hidden part is still mounted and takes its full height.
 * The two places share their heights with the components they stand in for: a change there must go
 * through these constants.
 */
const styles = StyleSheet.create({
  section: { ...formColumn, paddingHorizontal: theme.spacing.md },
  awaiting: { opacity: 0, pointerEvents: 'none' },
  checkoutPlace: { height: CHECKOUT_SECTION_HEIGHT },
  buttonPlace: { height: IN_STAY_BUTTON_HEIGHT },
});
