import { type NavigationProp, useNavigation } from '@react-navigation/native';

import { AppInfoSelectionVariant } from '@/analytics/events/appInfoEvents';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { usePrivacyNoticeUrl, useProgramTermsUrl, useTermsOfUseUrl } from '@/content/legal/useLegalUrls';
import { FeedbackType, showMedalliaForm } from '@/deeplinks/engagement/medalliaSDK';
import type { AccountStackParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';

import { AppInfoIds } from './AppInfoIds';
import { rateApp } from './rateApp';

interface AppInfoEntry {
  /** Of its texts. */
  name: string;
  hasSubtitle?: boolean;
  variant: AppInfoSelectionVariant;
  testID: string;
  open: () => unknown;
}

export function useAppInfoRows(): AppInfoEntry[] {
  const { navigate } = useNavigation<NavigationProp<AccountStackParams>>();
  const { openLink } = useOpenExternalLink();
  const { url: termsUrl } = useTermsOfUseUrl();
  const { url: privacyUrl } = usePrivacyNoticeUrl();
  const { url: programTermsUrl } = useProgramTermsUrl();
  return [
    {
      name: 'rateTheApp',
      hasSubtitle: true,
      variant: AppInfoSelectionVariant.RATE_THE_APP,
      testID: AppInfoIds.rateTheAppButton,
      open: rateApp,
    },
    {
      name: 'leaveFeedback',
      hasSubtitle: true,
      variant: AppInfoSelectionVariant.LEAVE_FEEDBACK,
      testID: AppInfoIds.leaveFeedbackButton,
      open: () => showMedalliaForm(FeedbackType.General),
    },
    {
      name: 'termsOfUse',
      variant: AppInfoSelectionVariant.TERMS_OF_USE,
      testID: AppInfoIds.termsOfUseButton,
      open: () => openLink(termsUrl),
    },
    {
      name: 'privacyNotice',
      variant: AppInfoSelectionVariant.PRIVACY_NOTICE,
      testID: AppInfoIds.privacyNoticeButton,
      open: () => openLink(privacyUrl),
    },
    {
      name: 'programTerms',
      variant: AppInfoSelectionVariant.PROGRAM_TERMS,
      testID: AppInfoIds.programTermsButton,
      open: () => openLink(programTermsUrl),
    },
    {
      name: 'languageSettings',
      variant: AppInfoSelectionVariant.SETTINGS,
      testID: AppInfoIds.languageSettingsButton,
      open: () => navigate(Screens.LanguageSettings),
    },
    {
      name: 'deleteAccount',
      variant: AppInfoSelectionVariant.DELETE_SETTINGS,
      testID: AppInfoIds.deleteAccountButton,
      open: () => navigate(Screens.DeleteAccount),
    },
  ];
}
