/*
 * Sums up the saved marketing consents in one line and holds the sheet that edits them. The hook
 * supplies both sides: edit opens the sheet, and the sheet object is spread onto it whole. The
 * line is built from saved, so ticks that are not applied do not show in it.
 */
import type { MemberProfile } from '@/auth/member/memberProfile';
import { useLocale } from '@/content/useLocale';

import { PreferenceItem } from '../PreferenceItem';
import { PreferenceSection } from '../PreferenceSection';
import { PreferencesIds } from '../PreferencesIds';
import { MarketingPreferencesEdit } from './MarketingPreferencesEdit';
import { useMarketingPreferences } from './useMarketingPreferences';

const ITEMS = 'preferences.marketing.items';

/** Who may write to the member, and how. */
export function MarketingPreferences({ member }: { member: MemberProfile }) {
  const { t } = useLocale();
  const { saved, edit, sheet } = useMarketingPreferences(member);
  // Email and text messages make up the line; the third-party consent shows in the sheet only.
  const email = t(`${ITEMS}.emailNotifications.${saved.subscribeMarketing ? 'on' : 'off'}`);
  const text = t(`${ITEMS}.textNotifications.${saved.subscribeSms ? 'on' : 'off'}`);
  return (
    <>
      <PreferenceSection
        description={t('preferences.marketing.description')}
        onEdit={edit}
        testID={PreferencesIds.marketingPreferencesSection}
        title={t('preferences.marketing.title')}
      >
        <PreferenceItem
          label={t(`${ITEMS}.marketingTextAndEmails.label`)}
          testID={PreferencesIds.marketingTextAndEmailsPreferenceItem}
          value={`${email}, ${text}`}
        />
      </PreferenceSection>
      <MarketingPreferencesEdit {...sheet} />
    </>
  );
}
