/*
 * Shows a privacy line with a link and, below it, a consent checkbox whose sentence comes from the
 * legal content. Both texts become lists of plain strings and pressable parts. The parent owns the
 * tick: `isChecked` comes down and `onToggle` goes back up.
 */
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { parseHtmlWithLinks } from '@/components/richText/parseHtmlWithLinks';
import { ZANDDivider } from '@/components/ZANDDivider/ZANDDivider';
import { useGetLegalCopy } from '@/content/legal/useGetLegalCopy';
import { useLocale } from '@/content/useLocale';
import { BookingIds } from '@/screens/booking/shared/BookingIds';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { ConsentRow } from '../consents/ConsentRow';
import { type ConsentParts, ConsentSentence, readSentence } from '../consents/ConsentSentence';

/** The partner's own words, as the lawyers keep them. */
function useConsentText(): string {
  const { t } = useLocale();
  const language = useAppSelector(selectLanguage);
  // Only the first entry is used. If there is none, or its HTML is missing or blank, the
  // translated fallback steps in.
  const [copy] = useGetLegalCopy({ tag: 'zandoro:mobile/legal/booking-cr', language }).data;
  return copy?.name?.html?.trim() || t('caesarsEnrollment.consentFallback');
}

/** What the partner does with the guest's data, and the guest's consent to it. */
export function CaesarsConsent({ isChecked, onToggle }: { isChecked: boolean; onToggle: () => void }) {
  const { t } = useLocale();
  const { openLink } = useOpenExternalLink();
  // Line breaks in plain runs become spaces, so the sentence flows on; each link keeps its own
  // address.
  const sentence: ConsentParts = parseHtmlWithLinks(useConsentText(), true).map((run) =>
    run.type === 'text'
      ? run.content.replaceAll('\n', ' ')
      : { label: run.content, onPress: () => void openLink(run.url), testID: BookingIds.caesarsEnrollmentTermsLink },
  );
  const label = t('caesarsEnrollment.privacyPolicyLinkLabel');
  // Splitting the finished line at the label finds the link's place in any word order: "See our
  // Policy now" with the label "Policy" gives "See our " and [" now"].
  const [before = '', ...after] = t('caesarsEnrollment.privacyLine', { privacyPolicyLink: label }).split(label);
  const policy = {
    label,
    onPress: () => void openLink(t('caesarsEnrollment.privacyPolicyUrl')),
    testID: BookingIds.caesarsEnrollmentPrivacyLink,
  };
  // Without the label in the line, `after` is empty and the line shows no link. If the label
  // occurs again, `join` puts it back as plain text, so only the first is a link.
  return (
    <>
      <ZANDDivider />
      <ConsentSentence parts={after.length > 0 ? [before, policy, after.join(label)] : [before]} />
      <ConsentRow
        accessibilityLabel={readSentence(sentence)}
        checkboxTestID={BookingIds.caesarsEnrollmentCheckbox}
        isChecked={isChecked}
        isTextPressable
        onToggle={onToggle}
        sentence={sentence}
      />
    </>
  );
}
