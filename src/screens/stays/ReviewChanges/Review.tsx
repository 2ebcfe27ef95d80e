/*
 * Lays the booked stay and the chosen one under each other, with the price difference on top, and
 * lets the guest complete the change or drop it. Both stays and their price difference arrive
 * ready in `stays`, and the state of the change in `change`; the component itself keeps none.
 * Presses are reported first and then handed on, completion to change.completeChange and giving up
 * to useCancelModifyReservation. A cancellation seen by either source blocks completion and puts
 * up a notice.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { CardNotice } from '@/components/Card/CardNotice';
import { formColumn } from '@/components/FormScreen/formColumn';
import { FormFooter } from '@/components/FormScreen/FormFooter';
import { GlobalHeader } from '@/components/GlobalHeader/GlobalHeader';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';
import type { RouteParams } from '@/navigation/routeParams';
import { screenOptions } from '@/navigation/screenOptions';
import type { Screens } from '@/navigation/screens';

import { StaysIds } from '../shared/StaysIds';
import { useCancelModifyReservation } from '../shared/useCancelModifyReservation';
import { ComparedStay } from './ComparedStay';
import { PriceAdjustmentAlert } from './PriceAdjustmentAlert';
import type { ComparedStays } from './useComparedStays';
import type { CompleteChange } from './useCompleteChange';
import { useReviewChangesEvents } from './useReviewChangesEvents';

/**
 * The route's own parameters, joined by the two results that the caller must have at hand before
 * it renders this.
 */
type ReviewProps = RouteParams[typeof Screens.ReviewChanges] & { stays: ComparedStays; change: CompleteChange };

/** The stay before and after its change, with both prices. */
export function Review({ propertyName, confirmationNumber, stays, change }: ReviewProps) {
  const { t } = useLocale();
  // Either may be missing, and its card is then left out. Without the modified stay the footer is
  // disabled as well, as there is nothing to complete.
  const { original, modified } = stays;
  /** Somebody else has been quicker: trying again won't help. */
  const isCanceled = change.isCanceled || Boolean(stays.lookup?.retrieve?.cancellation);
  const report = useReviewChangesEvents();
  const { cancelModifyReservation } = useCancelModifyReservation();
  // The report goes out on the press, whatever becomes of the change, so it counts attempts and
  // not successes.
  const complete = () => {
    report.completeReservation();
    change.completeChange();
  };
  const cancel = () => {
    report.cancelChanges();
    cancelModifyReservation();
  };
  // While change.isVisible holds, both the link and the footer are disabled, so a change can't be
  // dropped or sent a second time from here. A canceled stay disables only the footer: the link
  // stays usable, as it is a way to leave.
  return (
    <>
      <GlobalHeader
        options={screenOptions({ title: t('stays.reviewChanges.screenTitle'), headerLeftPreset: 'back' })}
      />
      <ScrollView style={styles.scrolled} tabIndex={0}>
        <PriceAdjustmentAlert
          currencyCode={stays.currencyCode}
          onToggleAnalytics={(wasExpanded) => report.toggle('Price Alert', wasExpanded)}
          priceDelta={stays.priceDelta}
        />
        <View style={styles.content}>
          <View>
            <ZANDText accessibilityRole="header" style={styles.name} testID={StaysIds.reviewChangesPropertyName}>
              {propertyName}
            </ZANDText>
            <ZANDText style={styles.number} testID={StaysIds.reviewChangesConfirmationNumber}>
              {`${t('stays.reviewChanges.confirmationLabel')} #${confirmationNumber}`}
            </ZANDText>
          </View>
          {isCanceled && <CardNotice message={t('stays.cancellationConfirmation.headline')} />}
          {original && (
            <ComparedStay
              name="Original Reservation"
              stay={original}
              title={t('stays.reviewChanges.originalReservation')}
            />
          )}
          {modified && (
            <ComparedStay
              name="Modified Reservation"
              stay={modified}
              title={t('stays.reviewChanges.modifiedReservation')}
            />
          )}
          <ZANDTextLink
            accessibilityHint={t('stays.modifyStay.cancelChangesAccessibilityHint')}
            accessibilityLabel={t('stays.modifyStay.cancelChangesAccessibilityLabel')}
            containerStyle={styles.link}
            disabled={change.isVisible}
            label={t('stays.modifyStay.cancelChanges')}
            onPress={cancel}
            testID={StaysIds.reviewChangesCancelChanges}
          />
        </View>
      </ScrollView>
      <FormFooter
        disabled={!modified || isCanceled || change.isVisible}
        isLastStep
        label={t('stays.reviewChanges.completeReservation')}
        onPress={complete}
        testID={StaysIds.reviewChangesCompleteReservation}
      />
    </>
  );
}

const { color, spacing, typography } = theme;

/**
 * In `content` the padding comes after the spread of formColumn and so wins over any padding in
 * it. The link's minimum height keeps it easy to hit with a finger.
 */
const styles = StyleSheet.create({
  scrolled: { flex: 1 },
  content: { ...formColumn, gap: spacing.base, padding: spacing.md },
  name: {
    ...typography.text.heading,
    color: color.foreground.default.primary,
    textAlign: 'center',
  },
  number: {
    color: color.foreground.default.secondary,
    ...typography.text.note,
    textAlign: 'center',
  },
  link: { alignSelf: 'center', minHeight: 44 },
});
