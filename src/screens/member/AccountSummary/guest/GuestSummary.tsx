import type { LayoutChangeEvent } from 'react-native';
import { View } from 'react-native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { useCredentials } from '@/auth/useCredentials';
import type { AccountContentItem } from '@/content/accountContent';
import { useLocale } from '@/content/useLocale';
import { findFragmentById } from '@/content/useGetAccountScreenContent';
import { isFlavor } from '@/services/environments/flavor';

import { CreditCardPromoBanner } from '../../shared/CreditCardPromoBanner';
import { useNavigateToEnrollment } from '../../shared/useNavigateToEnrollment';
import {
  ACCOUNT_HOME_BASE_URL,
  createAccountHomeLinkClickDataEvent,
  createAccountHomeSignInClickDataEvent,
} from '../accountEvents';
import { AccountSections } from '../AccountSections';
import { ExploreMore } from '../menus/ExploreMore';
import { HelpSupport } from '../menus/HelpSupport';
import { MockLogin } from './MockLogin';
import { UnauthenticatedHero } from './UnauthenticatedHero';

interface GuestSummaryProps {
  content: readonly AccountContentItem[];
  onHeroLayout: (event: LayoutChangeEvent) => void;
}

/** The account's first page for who isn't signed in. */
export function GuestSummary({ content, onHeroLayout }: GuestSummaryProps) {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const { isSigningIn, signIn } = useCredentials();
  const navigateToEnrollment = useNavigateToEnrollment();
  const startSignIn = () => {
    void signIn(); // first of all: browsers open its window only right after a press
    dispatchEvent(createAccountHomeSignInClickDataEvent(ACCOUNT_HOME_BASE_URL));
  };
  const join = () => {
    const headerText = t('account.unauthenticated.headline');
    const linkText = t('account.unauthenticated.joinButton');
    dispatchEvent(createAccountHomeLinkClickDataEvent({ headerText, linkText }));
    navigateToEnrollment();
  };
  return (
    <>
      <View onLayout={onHeroLayout}>
        <UnauthenticatedHero
          card={findFragmentById(content, 'accountHeroUnauthenticated', 'GenericCardModel')}
          isSignInDisabled={isSigningIn}
          onJoinPress={join}
          onSignInPress={startSignIn}
        />
      </View>
      <AccountSections>
        <CreditCardPromoBanner />
        <ExploreMore />
        <HelpSupport />
        {isFlavor('mock') && <MockLogin />}
      </AccountSections>
    </>
  );
}
