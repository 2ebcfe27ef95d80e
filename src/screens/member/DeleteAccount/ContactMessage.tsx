import { createDeleteAccountLinkClickEvent } from '@/analytics/events/deleteAccountEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useLocale } from '@/content/useLocale';

import { DeleteAccountIds } from './DeleteAccountIds';
import { InlineLink } from '../shared/InlineLink';
import { Paragraph } from './Paragraph';

const TEXTS = 'account.deleteAccountScreen';

/** Who has a question may not want to leave at all. */
export function ContactMessage({ onMemberServicesPress }: { onMemberServicesPress: () => void }) {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const linkText = t(`${TEXTS}.memberServicesLink`);
  const press = () => {
    dispatchEvent(
      createDeleteAccountLinkClickEvent({
        headerText: t('account.appInfoScreen.deleteAccount'),
        linkText,
        linkUrl: t(`${TEXTS}.memberServicesUrl`),
      }),
    );
    onMemberServicesPress();
  };
  return (
    <Paragraph>
      {t(`${TEXTS}.paragraph1Before`)}
      <InlineLink label={linkText} onPress={press} testID={DeleteAccountIds.customerCareLink} />
      {t(`${TEXTS}.paragraph1After`)}
    </Paragraph>
  );
}
