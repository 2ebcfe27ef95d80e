import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { usePrivacyNoticeUrl } from '@/content/legal/useLegalUrls';
import { useLocale } from '@/content/useLocale';

import { PrivacyNotice } from './PrivacyNotice';

/** Says in the account's own words where to read what becomes of the member's data. */
export function AccountPrivacyNotice({ onOpen }: { onOpen?: () => void }) {
  const { t } = useLocale();
  const { openLink } = useOpenExternalLink();
  const { url } = usePrivacyNoticeUrl();
  return (
    <PrivacyNotice
      after={t('account.privacyNoticeAfter')}
      before={t('account.privacyNoticeBefore')}
      linkText={t('account.privacyNoticeLink')}
      onPress={() => {
        onOpen?.();
        void openLink(url);
      }}
    />
  );
}
