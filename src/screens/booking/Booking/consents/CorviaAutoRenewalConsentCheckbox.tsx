/*
 * Shows the consent to automatic renewal as a sentence that ends in a link to the subscription
 * terms. The caller keeps the state, and pressing the words toggles it like pressing the box.
 */
import { useLocale } from '@/content/useLocale';
import { BookingIds } from '@/screens/booking/shared/BookingIds';

import { ConsentRow } from './ConsentRow';
import { type ConsentParts, readSentence } from './ConsentSentence';
import { useSubscriptionTermsLink } from './useSubscriptionTermsLink';

interface CorviaAutoRenewalConsentCheckboxProps {
  selected: boolean;
  onToggle: () => void;
}

const TEXTS = 'book.corviaAutoRenewal';

/** The subscription goes on, and costs money, until the member ends it. */
export function CorviaAutoRenewalConsentCheckbox({ selected, onToggle }: CorviaAutoRenewalConsentCheckboxProps) {
  const { t } = useLocale();
  const link = useSubscriptionTermsLink(`${TEXTS}.subscriptionTermsLink`, `${TEXTS}.subscriptionTermsUrl`);
  // The shared link brings its label and handler; the test ID is added here, as the terms checkbox
  // uses the same hook with another one.
  const sentence: ConsentParts = [t(`${TEXTS}.label`), { ...link, testID: BookingIds.corviaAutoRenewalTermsLink }];
  // Screen readers hear the checkbox's own label, a full stop, and then the whole sentence with
  // the link's label in it.
  return (
    <ConsentRow
      accessibilityLabel={`${t(`${TEXTS}.checkboxAccessibilityLabel`)}. ${readSentence(sentence)}`}
      checkboxTestID={BookingIds.corviaAutoRenewalCheckbox}
      isChecked={selected}
      isTextPressable
      onToggle={onToggle}
      sentence={sentence}
      sentenceTestID={BookingIds.corviaAutoRenewalLabel}
      testID={BookingIds.corviaAutoRenewalContainer}
    />
  );
}
