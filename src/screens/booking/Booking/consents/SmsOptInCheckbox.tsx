/*
 * Shows the text message consent as a sentence that ends in a link to the privacy notice. Words
 * and box both call onToggle, and the caller keeps the state.
 */
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { localizeLegalUrl } from '@/content/legal/localizeLegalUrl';
import { useLocale } from '@/content/useLocale';
import { BookingIds } from '@/screens/booking/shared/BookingIds';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { ConsentRow } from './ConsentRow';
import { type ConsentParts, readSentence } from './ConsentSentence';

interface SmsOptInCheckboxProps {
  selected: boolean;
  onToggle: () => void;
}

/** Text messages about the stay. */
export function SmsOptInCheckbox({ selected, onToggle }: SmsOptInCheckboxProps) {
  const { t } = useLocale();
  const { openLink } = useOpenExternalLink();
  const locale = useAppSelector(selectLanguage);
  // The language is used twice, to fill in the translated URL and to localize the result. The
  // promise is dropped with void, because a press handler has nothing to wait for.
  const openPrivacyNotice = () =>
    void openLink(localizeLegalUrl(t('book.smsOptIn.privacyNoticeUrl', { locale }), locale));
  const sentence: ConsentParts = [
    t('book.smsOptIn.label'),
    { label: t('common.privacyNotice'), onPress: openPrivacyNotice, testID: BookingIds.smsOptInPrivacyLink },
  ];
  // The spoken label is made from the same parts as the visible sentence, so the two can't drift
  // apart.
  return (
    <ConsentRow
      accessibilityLabel={readSentence(sentence)}
      checkboxTestID={BookingIds.smsOptInCheckbox}
      isChecked={selected}
      isTextPressable
      onToggle={onToggle}
      sentence={sentence}
      sentenceTestID={BookingIds.smsOptInLabel}
      testID={BookingIds.smsOptInContainer}
    />
  );
}
