/*
 * Lists the screens of the account tab as data for a navigator. The summary is imported directly,
 * while the others hand `lazyScreen` a function that imports their module when called.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { AppRoute } from '@/navigation/routes';
import { noHeader } from '@/navigation/screenOptions';
import { Screens } from '@/navigation/screens';

import { AccountSummaryScreen } from './AccountSummary/AccountSummaryScreen';

/**
 * `satisfies` checks each entry against `AppRoute` yet keeps the precise type of the list, screen
 * names included. Titles are written as translation keys, not as finished text.
 */
export const accountTabRoutes = [
  { name: Screens.AccountSummary, component: AccountSummaryScreen, options: noHeader },
  {
    name: Screens.AppInfo,
    component: lazyScreen(async () => (await import('./AppInfo/AppInfoScreen')).AppInfoScreen),
    title: 'account.appInfoScreen.title',
  },
  {
    name: Screens.DeleteAccount,
    component: lazyScreen(async () => (await import('./DeleteAccount/DeleteAccountScreen')).DeleteAccountScreen),
    title: 'account.appInfoScreen.deleteAccount',
  },
  {
    name: Screens.LanguageSettings,
    component: lazyScreen(
      async () => (await import('./LanguageSettings/LanguageSettingsScreen')).LanguageSettingsScreen,
    ),
    title: 'account.appInfoScreen.languageSettings',
  },
] satisfies AppRoute[];
