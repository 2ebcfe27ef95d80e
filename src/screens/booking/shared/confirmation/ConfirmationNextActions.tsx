import { TEST_IDS } from '@/components/testIds';
import { useLocale } from '@/content/useLocale';

import { ActionButton, ActionButtons } from './ActionButtons';

export interface NextActions {
  /** Needed where the stay can be changed. */
  onModifyReservation?: () => void;
  onBookAnotherRoom: () => void;
  onAddToCalendar: () => unknown;
  onCancelReservation: () => void;
  showModifyReservation?: boolean;
  showCancelReservation?: boolean;
}

/** What a guest may want to do with a stay that has just been booked. */
export function ConfirmationNextActions({
  showModifyReservation = true,
  showCancelReservation = true,
  ...actions
}: NextActions) {
  const { t } = useLocale();
  return (
    <ActionButtons title={t('book.search.confirmation.whatsNext')}>
      {showModifyReservation && (
        <ActionButton
          label={t('stays.upcomingStayDetails.modifyReservation')}
          onPress={actions.onModifyReservation}
          testID={TEST_IDS.reservation_actions_modify}
        />
      )}
      <ActionButton
        label={t('stays.upcomingStayDetails.bookAnotherRoom')}
        onPress={actions.onBookAnotherRoom}
        testID={TEST_IDS.reservation_actions_book_another}
      />
      <ActionButton
        label={t('stays.upcomingStayDetails.addToCalendar')}
        onPress={actions.onAddToCalendar}
        testID={TEST_IDS.reservation_actions_add_to_calendar}
      />
      {showCancelReservation && (
        <ActionButton
          label={t('stays.upcomingStayDetails.cancelReservation')}
          onPress={actions.onCancelReservation}
          testID={TEST_IDS.reservation_actions_cancel}
        />
      )}
    </ActionButtons>
  );
}
