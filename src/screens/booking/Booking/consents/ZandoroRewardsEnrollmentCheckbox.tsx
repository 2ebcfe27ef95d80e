/*
 * Shows the offer to join the programme, with a title and a sentence that links to the terms and
 * to the privacy notice. The caller owns the state and receives the new value on a press of the
 * box. A required enrollment changes the title only; the box can still be unticked here.
 */
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { localizeLegalUrl } from '@/content/legal/localizeLegalUrl';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { ConsentRow } from './ConsentRow';
import { type ConsentParts, readSentence } from './ConsentSentence';

interface ZandoroRewardsEnrollmentCheckboxProps {
  checked: boolean;
  /** The rate is for members only. */
  isRequired?: boolean;
  onToggle: (isChecked: boolean) => void;
  testID?: string;
}

const TEXTS = 'book.booking.zandoroRewardsEnrollment';

/** Lets a guest join the programme with the booking. */
export function ZandoroRewardsEnrollmentCheckbox({
  checked,
  isRequired,
  onToggle,
  testID,
}: ZandoroRewardsEnrollmentCheckboxProps) {
  const { t } = useLocale();
  const { openLink } = useOpenExternalLink();
  const language = useAppSelector(selectLanguage);
  // The name completes two translation keys: privacyNotice reads privacyNoticeLinkText for the
  // label and privacyNoticeUrl for the address. The address is looked up on the press, not on
  // rendering.
  const createLink = (name: 'termsAndConditions' | 'privacyNotice') => ({
    label: t(`${TEXTS}.${name}LinkText`),
    onPress: () => void openLink(localizeLegalUrl(t(`${TEXTS}.${name}Url`), language)),
  });
  const sentence: ConsentParts = [
    t(`${TEXTS}.bodyBeforeTerms`),
    createLink('termsAndConditions'),
    t(`${TEXTS}.bodyBetween`),
    createLink('privacyNotice'),
    t(`${TEXTS}.bodyAfter`),
  ];
  // The sentence is spoken as the hint, after a short label of its own. The words don't toggle the
  // box, as isTextPressable is left out. Without a testID the checkbox gets none either, instead
  // of one beginning with "undefined".
  return (
    <ConsentRow
      accessibilityHint={readSentence(sentence)}
      accessibilityLabel={t(`${TEXTS}.accessibilityLabel`)}
      checkboxTestID={testID && `${testID}-checkbox`}
      isChecked={checked}
      onToggle={() => onToggle(!checked)}
      sentence={sentence}
      testID={testID}
      title={t(`${TEXTS}.${isRequired ? 'requiredTitle' : 'title'}`)}
    />
  );
}
