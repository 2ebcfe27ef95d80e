/*
 * Shows the page that ends a cancellation, drawn from the confirmation code and the card in the
 * route's parameters. The card feeds the hero, the dates and address, the guest's contact and the
 * numbers of the cancellation. It also feeds the hooks behind the ways onward: another room,
 * another hotel and the cancellation policy. Leaving the page is handled by a hook of its own,
 * which returns nothing to the markup.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useStayRangeDateDisplay } from '@/booking/pricing/useStayRangeDateDisplay';
import { DetailsNavRow } from '@/components/DetailsNavRow/DetailsNavRow';
import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { PhoneUtils } from '@/content/phoneNumbers/PhoneUtils';
import { useLocale } from '@/content/useLocale';
import type { ConfirmationParams } from '@/navigation/bookingParams';
import { useNavigateToCancellationPolicy } from '@/screens/stays/shared/cancel/useNavigateToCancellationPolicy';

import { ActionButton, ActionButtons } from '../shared/confirmation/ActionButtons';
import { ConfirmationCard } from '../shared/confirmation/ConfirmationCard';
import { ConfirmationHero } from '../shared/confirmation/ConfirmationHero';
import { createStyles } from '../shared/confirmation/createStyles';
import { SectionTitle } from '../shared/confirmation/SectionTitle';
import { useOfferScreenNavigation } from '../shared/confirmation/useOfferScreenNavigation';
import { ConfirmationIds } from '../shared/ConfirmationIds';
import { ConfirmationOffersSection } from '../shared/offers/ConfirmationOffersSection';
import { CancellationInfoRow } from './CancellationInfoRow';
import { useLeaveCancellation } from './useLeaveCancellation';
import { useNextStay } from './useNextStay';

/**
 * The parameter is optional on the route. ConfirmationScreen renders this page when it is present,
 * so the props can do without undefined.
 */
export type Cancellation = NonNullable<ConfirmationParams['cancellationConfirmation']>;

/** The stay that was given up, its numbers, and where to go from here. */
export function CancellationConfirmation({ confirmationCode, card }: Cancellation) {
  const { t } = useLocale();
  const openOfferScreen = useOfferScreenNavigation();
  // Called for its effect alone: the stay is gone, so going back or closing has to end at home
  // instead of on the pages that led here. It belongs to this component, so it works while the
  // page is mounted.
  useLeaveCancellation();
  // Another room starts from the card's hotel and guests. Its dates are reused while they still
  // lie ahead; a stay from 2020, or one without dates, gets the initial dates. A card with an
  // empty hotel code leads to the hotel search.
  const { bookAnotherRoom, searchForAnotherHotel } = useNextStay(card);
  // Either date may be missing from the card; an empty string then stands in for it, since the
  // display hook is handed both.
  const { checkInDate = '', checkOutDate = '' } = card.dateRange;
  const dates = useStayRangeDateDisplay({ startDate: checkInDate, endDate: checkOutDate });
  // The policy is asked for by the confirmation number together with the guest's name. The handler
  // is used by the row at the bottom of the page.
  const { handleNavigateToCancellationPolicy } = useNavigateToCancellationPolicy({
    confirmationNumber: confirmationCode,
    firstName: card.guestFirstName,
    lastName: card.guestLastName,
  });
  // The || also replaces an empty country, which ?? would keep. For example, 4075550142 without a
  // country is shown as +1 407 555 0142. A card without a number passes an empty string, and the
  // phone row is left out when the result is empty.
  const phone = PhoneUtils.formatPhoneNumberInternational(card.guestPhone ?? '', card.guestCountry || 'US');
  // One contact at most is shown: the phone for an instant hold, the email for other stays. The
  // email row uses a ternary because && would yield the empty string itself for an empty address,
  // and React Native doesn't accept bare strings outside a Text.
  return (
    <ScrollView contentContainerStyle={page.scrollContent} style={page.scrollView}>
      <ConfirmationHero cancellationCode={confirmationCode} isInstantHold={card.isInstantHold} />
      <View style={styles.card}>
        <ConfirmationCard
          dateRange={{ checkInDate: dates.checkInDateFormatted, checkOutDate: dates.checkOutDateFormatted }}
          propertyAddress={card.propertyAddress}
          propertyName={card.propertyName ?? ''}
        />
      </View>
      <View style={styles.section}>
        <ActionButtons title={t('book.search.confirmation.whatsNext')}>
          <ActionButton
            label={t('stays.cancellationConfirmation.searchForAnotherHotel')}
            onPress={searchForAnotherHotel}
            testID={TEST_IDS.reservation_actions_search_another_hotel}
          />
          <ActionButton
            label={t('stays.upcomingStayDetails.bookAnotherRoom')}
            onPress={bookAnotherRoom}
            testID={TEST_IDS.reservation_actions_book_another}
          />
        </ActionButtons>
      </View>
      <View style={[styles.section, styles.rows]}>
        <SectionTitle>{t('stays.cancellationConfirmation.guestInformation')}</SectionTitle>
        {card.isInstantHold && phone !== '' && (
          <CancellationInfoRow
            label={t('stays.cancellationConfirmation.phone')}
            testID={TEST_IDS.cancellation_guest_information_phone}
            value={phone}
          />
        )}
        {!card.isInstantHold && card.guestEmail ? (
          <CancellationInfoRow
            label={t('stays.cancellationConfirmation.email')}
            testID={TEST_IDS.cancellation_guest_information_email}
            value={card.guestEmail}
          />
        ) : null}
        <CancellationInfoRow
          label={t('stays.cancellationConfirmation.confirmationNumber')}
          testID={TEST_IDS.cancellation_guest_information_confirmation_number}
          value={confirmationCode}
        />
      </View>
      <View style={[styles.section, styles.rows]}>
        <SectionTitle>{t('stays.cancellationConfirmation.cancellationConfirmationTitle')}</SectionTitle>
        <CancellationInfoRow
          label={t('stays.cancellationConfirmation.cancellationConfirmed')}
          testID={TEST_IDS.cancellation_confirmed_at}
          value={card.cancelledAt}
        />
        <CancellationInfoRow
          label={t('stays.cancellationConfirmation.cancellationConfirmationNumber')}
          testID={TEST_IDS.cancellation_confirmation_number}
          value={card.cancellationConfirmationNumber}
        />
      </View>
      <ConfirmationOffersSection onScreenNavigation={openOfferScreen} />
      <View style={page.detailsNavSection}>
        <DetailsNavRow
          label={t('stays.cancellationPolicy.screenTitle')}
          labelStyle={theme.typography.fonts.semiBold.normal}
          onPress={handleNavigateToCancellationPolicy}
          testID={ConfirmationIds.cancellationPolicyRow}
        />
      </View>
    </ScrollView>
  );
}

/**
 * Declared below the component that uses it, which works because the component reads it when it
 * renders, after the module has been evaluated.
 */
const page = createStyles(false);

/**
 * Has to stay above the styles, which read it while the module loads.
 */
const { spacing } = theme;

const styles = StyleSheet.create({
  card: { marginTop: spacing.xl },
  section: { marginTop: spacing['2xl'] },
  rows: { gap: spacing.base },
});
