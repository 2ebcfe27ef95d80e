import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { theme } from '@/components/theme/theme';
import { ZRParticipationNotice } from '@/components/ZRParticipationNotice/ZRParticipationNotice';
import { useIsZRParticipant } from '@/content/appConfig/useIsZRParticipant';
import { useLocale } from '@/content/useLocale';
import type { RoomDetailsParams, StayDateRange } from '@/navigation/bookingParams';
import type { BookingState } from '@/store/slices/bookingSlice';

import { CorviaSummaryCard } from '../corvia/CorviaSummaryCard';
import { ConfirmationOffersSection } from '../offers/ConfirmationOffersSection';
import { buildRoomDetailsParamsFromBookingSelection } from './buildRoomDetailsParams';
import { buildShareContent } from './buildShareContent';
import { ConfirmationCard } from './ConfirmationCard';
import { ConfirmationCorviaBanner } from './ConfirmationCorviaBanner';
import { ConfirmationDetails } from './ConfirmationDetails';
import { ConfirmationHeader } from './ConfirmationHeader';
import { ConfirmationHero } from './ConfirmationHero';
import { ConfirmationNextActions, type NextActions } from './ConfirmationNextActions';
import { ConfirmationStickyBar } from './ConfirmationStickyBar';
import { createStyles } from './createStyles';
import { useBookingSnapshot } from './useBookingSnapshot';
import { useOfferScreenNavigation } from './useOfferScreenNavigation';
import { useReportOffer } from './useReportOffer';

export interface ConfirmationInfoProps extends NextActions {
  /** Else the one that is chosen when the page opens. */
  booking?: BookingState;
  confirmationCode: string;
  /** One for each room. */
  confirmationCodes?: string[];
  isReservationModified: boolean;
  optionalMessage?: string;
  /** The room is held, not booked. */
  isInstantHold?: boolean;
  propertyName?: string;
  propertyAddress?: string;
  /** Written for the guest. */
  dateRange?: StayDateRange;
  isAuthenticated: boolean;
  /** The rate is one for subscribers. */
  isCorviaRate?: boolean;
  /** The guest is, or has just become, a subscriber. */
  isCorvia?: boolean;
  /** Written with its currency. */
  corviaSavingsAmount?: string;
  /** Each of these brings its control to the page. */
  onHeaderClosePress?: () => void;
  headerLeftVariant?: 'back' | 'close';
  onTotalForStayPress?: () => void;
  onCancellationPolicyPress?: () => void;
  onViewReservationDetails?: () => void;
  /** Takes the place of opening the room's page. */
  onRoomDetailsNavigate?: (params: RoomDetailsParams) => void;
}

/** The whole page that tells a guest that a stay is booked, held or changed, and what may come next. */
export function ConfirmationInfo({
  propertyName = '',
  propertyAddress = '',
  dateRange = { checkInDate: '', checkOutDate: '' },
  onViewReservationDetails,
  ...props
}: ConfirmationInfoProps) {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const chosen = useBookingSnapshot();
  const booking = props.booking ?? chosen;
  const { brand = '', phone1: phone = '' } = booking.selectedProperty ?? {};
  const isParticipant = useIsZRParticipant(brand);
  const firstName = booking.guestInformation?.firstName ?? '';
  const openOfferScreen = useOfferScreenNavigation();
  const reportOffer = useReportOffer();
  const styles = createStyles(onViewReservationDetails !== undefined, bottom);
  return (
    <View style={styles.container}>
      <ConfirmationHeader
        leftVariant={props.headerLeftVariant}
        onClosePress={props.onHeaderClosePress}
        shareContent={buildShareContent(t, { firstName, propertyName, propertyAddress, phone, dateRange })}
      />
      <ScrollView contentContainerStyle={styles.scrollContent} style={styles.scrollView} tabIndex={0}>
        <View style={sections.column}>
          <ConfirmationHero
            confirmationCode={props.confirmationCode}
            confirmationCodes={props.confirmationCodes}
            isInstantHold={props.isInstantHold}
            isReservationModified={props.isReservationModified}
            optionalMessage={props.optionalMessage}
          />
          {!isParticipant && <ZRParticipationNotice brandCode={brand} variant="full" />}
          <ConfirmationCard dateRange={dateRange} propertyAddress={propertyAddress} propertyName={propertyName} />
          {isParticipant && <ConfirmationCorviaBanner />}
          {props.isCorviaRate && props.isAuthenticated && (
            <CorviaSummaryCard
              isCorvia={props.isCorvia}
              savingsAmount={props.corviaSavingsAmount}
              variant="confirmation"
            />
          )}
          <ConfirmationNextActions
            onAddToCalendar={props.onAddToCalendar}
            onBookAnotherRoom={props.onBookAnotherRoom}
            onCancelReservation={props.onCancelReservation}
            onModifyReservation={props.onModifyReservation}
            showCancelReservation={props.showCancelReservation}
            showModifyReservation={props.showModifyReservation}
          />
        </View>
        <ConfirmationOffersSection
          onOfferPressAnalytics={props.isReservationModified ? reportOffer : undefined}
          onScreenNavigation={openOfferScreen}
        />
        <ConfirmationDetails
          onCancellationPolicyPress={props.onCancellationPolicyPress}
          onRoomDetailsNavigate={props.onRoomDetailsNavigate}
          onTotalForStayPress={props.onTotalForStayPress}
          room={buildRoomDetailsParamsFromBookingSelection(booking)}
          style={styles.detailsNavSection}
        />
      </ScrollView>
      {onViewReservationDetails && <ConfirmationStickyBar onViewReservationDetails={onViewReservationDetails} />}
    </View>
  );
}

const sections = StyleSheet.create({ column: { gap: theme.spacing.xl } });
