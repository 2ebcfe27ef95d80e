/*
 * Gives the shared menu two rows that lead on in different ways: one opens a web address, the
 * other a screen of the account stack.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';

import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { useLocale } from '@/content/useLocale';
import type { AccountStackParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';

import { AccountMenu } from './AccountMenu';

/** Who helps, and what there is to know of the app. */
export function HelpSupport() {
  const { t } = useLocale();
  const { navigate } = useNavigation<NavigationProp<AccountStackParams>>();
  const { openLink } = useOpenExternalLink();
  return (
    <AccountMenu
      rows={[
        {
          name: 'contactUs',
          icon: 'contactUs',
          testID: 'help-support-contact-us',
          // The address is itself a text of the locale content, so it can differ by language. It
          // has to stay filled in wherever the labels are translated.
          open: () => openLink(t('account.helpSupport.items.contactUsUrl'), { partnerId: 'SALESFORCE_HELP' }),
        },
        {
          name: 'appInfo',
          icon: 'appInfo',
          testID: 'help-support-app-info',
          open: () => navigate(Screens.AppInfo),
        },
      ]}
      section="helpSupport"
    />
  );
}
