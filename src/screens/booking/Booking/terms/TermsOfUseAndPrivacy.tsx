/*
 * Renders the consent row with which a guest agrees to the terms of use, the cancellation and rate
 * details and the privacy notice. Three links and the translated words between them make one
 * sentence, which goes to ConsentRow and, read as plain text, into its accessibility hint. The
 * tick itself is the caller's state: it comes in as selected, and a press is passed on through
 * onToggle.
 */
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { usePrivacyNoticeUrl, useTermsOfUseUrl } from '@/content/legal/useLegalUrls';
import { useLocale } from '@/content/useLocale';
import { BookingIds } from '@/screens/booking/shared/BookingIds';

import { ConsentRow } from '../consents/ConsentRow';
import { type ConsentParts, readSentence } from '../consents/ConsentSentence';

interface TermsOfUseAndPrivacyProps {
  selected: boolean;
  onToggle: () => void;
  onCancellationDetailsPress?: () => void;
  onTermsOfUseLinkPress?: () => void;
  onPrivacyLinkPress?: () => void;
  required?: boolean;
  error?: boolean;
}

const TEXTS = 'book.termsOfUseAndPrivacy';

/** What a guest must agree to before booking. */
export function TermsOfUseAndPrivacy({ selected, onToggle, required, error, ...props }: TermsOfUseAndPrivacyProps) {
  const { t } = useLocale();
  const { openLink } = useOpenExternalLink();
  const { url: termsUrl } = useTermsOfUseUrl();
  const { url: privacyUrl } = usePrivacyNoticeUrl();
  const title = t(`${TEXTS}.title`);
  const termsLink = {
    label: t('common.termsOfUse'),
    onPress: () => {
      // The caller hears of the press before the link opens; the result of opening it is not
      // waited for.
      props.onTermsOfUseLinkPress?.();
      void openLink(termsUrl);
    },
    testID: BookingIds.termsOfUseLink,
  };
  const cancellationLink = {
    label: t(`${TEXTS}.cancellationAndRatesLinkText`),
    // Unlike the other two links, this one has no address of its own, so without the callback a
    // press does nothing.
    onPress: () => props.onCancellationDetailsPress?.(),
    testID: BookingIds.cancellationAndRateDetailsLink,
  };
  const privacyLink = {
    label: t('common.privacyNotice'),
    onPress: () => {
      props.onPrivacyLinkPress?.();
      void openLink(privacyUrl);
    },
    testID: BookingIds.privacyNoticeLink,
  };
  const sentence: ConsentParts = [
    t(`${TEXTS}.labelBeforeTermsOfUse`),
    termsLink,
    t(`${TEXTS}.labelBeforeCancellationAndRates`),
    cancellationLink,
    t(`${TEXTS}.labelBeforePrivacyNotice`),
    privacyLink,
    '.',
  ];
  // Where required is false, filter(Boolean) drops the second entry; joined as it is, it would be
  // read out as "false".
  const hints = [readSentence(sentence), required && t(`${TEXTS}.requiredHint`)];
  return (
    <ConsentRow
      accessibilityHint={hints.filter(Boolean).join(' ')}
      accessibilityLabel={title}
      checkboxTestID={BookingIds.termsOfUseAndPrivacyCheckbox}
      hasError={error}
      isChecked={selected}
      isTextPressable
      onToggle={onToggle}
      sentence={sentence}
      testID={BookingIds.termsOfUseAndPrivacyContainer}
      title={title}
      titleTestID={BookingIds.termsOfUseAndPrivacyTitle}
    />
  );
}
