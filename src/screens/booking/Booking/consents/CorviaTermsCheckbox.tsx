/*
 * Shows the subscription terms as a sentence with a link in the middle and a checkbox beside it.
 * The caller owns the state and is told the new value.
 */
import { useLocale } from '@/content/useLocale';
import { BookingIds } from '@/screens/booking/shared/BookingIds';

import { ConsentRow } from './ConsentRow';
import { useSubscriptionTermsLink } from './useSubscriptionTermsLink';

interface CorviaTermsCheckboxProps {
  checked: boolean;
  onToggle: (isChecked: boolean) => void;
}

const TEXTS = 'book.booking.corviaTerms';

/** The terms of the subscription that comes with the rate. */
export function CorviaTermsCheckbox({ checked, onToggle }: CorviaTermsCheckboxProps) {
  const { t } = useLocale();
  const link = useSubscriptionTermsLink(`${TEXTS}.termsAndConditionsLinkText`, `${TEXTS}.termsAndConditionsUrl`);
  // The words don't toggle here, as isTextPressable is left out: only the box does. Its spoken
  // label is a text of its own, not the sentence, so a change of wording has to be made in both.
  return (
    <ConsentRow
      accessibilityLabel={t(`${TEXTS}.accessibilityLabel`)}
      checkboxTestID={BookingIds.corviaTermsCheckbox}
      isChecked={checked}
      onToggle={() => onToggle(!checked)}
      sentence={[t(`${TEXTS}.bodyBefore`), { ...link, testID: BookingIds.corviaTermsLink }, t(`${TEXTS}.bodyAfter`)]}
      testID={BookingIds.corviaTermsContainer}
    />
  );
}
